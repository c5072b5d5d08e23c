/*
 * Lets simulated students change the kinds of employment in their career filter, which the company
 * and job feeds share. A change is set in the filter first and then sent by one of the two feed
 * stores. No answer is passed on, so the outcome is judged by what the filter shows after
 * `ANSWER_LIMIT`.
 */
import { compareStructural } from "mobx"

import { delay } from "@/utils/delay"
import { EMPLOYMENT_TYPES, type EmploymentType } from "@/services/api/career-filter/employmentTypes"

import { openCareerFilter } from "../../../../backend/data/careerFilters"
import { careerFilterForm } from "../../career-filter/careerFilterForm.fixture"
import { ANSWER_LIMIT, type Matter, type Topic } from "./Matter"

const employmentTypes: Matter<EmploymentType[]> = {
  name: "kinds of employment",
  invent: () => EMPLOYMENT_TYPES.filter(() => Math.random() < 0.5),
  // Without a key the filter hasn't loaded, which an empty list alone wouldn't tell.
  read: ({ careerFilter }) =>
    careerFilter.key === undefined ? undefined : [...careerFilter.employmentTypes],
  async change({ careerFilter, companyStore, jobStore }, value) {
    const ticked = Object.fromEntries(EMPLOYMENT_TYPES.map((type) => [type, value.includes(type)]))
    careerFilter.setFilter(careerFilterForm({ employmentTypes: ticked as Record<EmploymentType, boolean> }))
    void (Math.random() < 0.5 ? companyStore : jobStore).updateFilter()
    await delay(ANSWER_LIMIT)
    // Still unsent after the wait means neither taken nor refused, so nothing is claimed.
    if (careerFilter.isUnsent) return undefined
    return compareStructural([...careerFilter.employmentTypes], value) ? "shows" : "refused"
  },
  // A student who hasn't saved a filter has the open one on the server.
  find: ({ careerFilters }, { userKey }) =>
    (careerFilters.get(userKey) ?? openCareerFilter).employmentTypes as EmploymentType[],
}

export const careerFilterTopic: Topic = {
  matters: [employmentTypes],
  loads: [
    ({ careerFilter }) => careerFilter.getFilter(),
    ({ companyStore }) => companyStore.getCompanyFeed(undefined, true),
    ({ jobStore }) => jobStore.getJobFeed(undefined, true),
  ],
}
