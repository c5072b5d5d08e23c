import { getSnapshot, type Instance, type SnapshotIn, types } from "mobx-state-tree"

import { translate } from "@/i18n/I18nIndex"
import type { CareerFilterDto } from "@/services/api/career-filter/CareerFilterDto"
import { EMPLOYEE_COUNTS } from "@/services/api/career-filter/employeeCounts"
import { EMPLOYMENT_TYPES } from "@/services/api/career-filter/employmentTypes"
import { getCareerFilter } from "@/services/api/career-filter/getCareerFilter"
import type { IndustryKey } from "@/services/api/career-filter/industryKeys"
import { WORK_MODELS } from "@/services/api/career-filter/workModels"
import { coordinatesMapper } from "@/services/api/value/coordinatesMapper"
import { isNotNull } from "@/utils/isNotNull"

import { applyCheckedSnapshot } from "../helpers/applyCheckedSnapshot"
import { asyncAction } from "../helpers/asyncAction"
import { createOptimisticChanges } from "../helpers/createOptimisticChanges"
import { openReference } from "../helpers/openReference"
import { runRequest } from "../helpers/runRequest"
import { status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { withRootStore } from "../helpers/withRootStore"
import { CoordinatesModel } from "../value/CoordinatesModel"
import { EmployeeCountModel } from "./EmployeeCountModel"
import { EmploymentTypeModel } from "./EmploymentTypeModel"
import { type CareerFilterForm, filterFormToFormSnapshot } from "./filterFormToFormSnapshot"
import { getWorkModelLabel } from "./getWorkModelLabel"
import { type Industry, IndustryModel } from "./IndustryModel"
import { type Perk, PerkModel } from "./PerkModel"
import { WorkModelModel } from "./WorkModelModel"

/** The corners of a part of the map. */
const AreaModel = types.array(CoordinatesModel)

const CareerFilterFieldsModel = types.model("CareerFilter", {
  /** There once the filter has been loaded. */
  key: types.maybe(types.string),
  areas: types.maybeNull(types.array(AreaModel)),
  employeeCounts: types.array(EmployeeCountModel),
  employmentTypes: types.array(EmploymentTypeModel),
  industries: types.map(openReference(IndustryModel)),
  perks: types.map(openReference(PerkModel)),
  workModels: types.array(WorkModelModel),
})

export type CareerFilterSnapshot = SnapshotIn<typeof CareerFilterFieldsModel>

/**
 * Which companies and jobs the student wants to see. A list that holds all there is leaves nothing out; an empty
 * one does. Only areas restrict nothing when there are none.
 */
export const CareerFilterModel = CareerFilterFieldsModel.volatile(status("getFilter"))
  .volatile(() => ({
    /** The server lacks the latest choice. The next load that starts a feed takes it along. */
    isUnsent: false,
    /** There while a load takes a choice to the server. Others wait for it, or would get what suited the old one. */
    currentUpdate: undefined as Promise<void> | undefined,
    /** The server has refused the latest choice, so that the one before counts again. */
    isRefused: false,
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get areaCount(): number {
      return self.areas?.length ?? 0
    },
    get industryList(): Industry[] {
      return [...self.industries.values()].filter(isNotNull)
    },
    get perkList(): Perk[] {
      return [...self.perks.values()].filter(isNotNull)
    },
    get employmentTypeCount(): number {
      return self.employmentTypes.length
    },
    get workModelCount(): number {
      return self.workModels.length
    },
    get employeeCountCount(): number {
      return self.employeeCounts.length
    },
  }))
  .views((self) => ({
    get hasAreas(): boolean {
      return self.areaCount > 0
    },
    get selectedIndustryKeys(): string[] {
      return self.industryList.map(({ key }) => key)
    },
    get selectedPerkKeys(): string[] {
      return self.perkList.map(({ key }) => key)
    },
    get industryCount(): number {
      return self.industryList.length
    },
    get perkCount(): number {
      return self.perkList.length
    },
  }))
  .views((self) => ({
    get selectedEmploymentTypes(): boolean {
      return self.employmentTypeCount < EMPLOYMENT_TYPES.length
    },
    get selectedWorkModels(): boolean {
      return self.workModelCount < WORK_MODELS.length
    },
    get selectedEmployeeCounts(): boolean {
      return self.employeeCountCount < EMPLOYEE_COUNTS.length
    },
    get selectedIndustries(): boolean {
      return self.industryCount < self.rootStore.industryStore.industryCount
    },
    get selectedPerks(): boolean {
      return self.perkCount < self.rootStore.perkStore.perkCount
    },
  }))
  .views((self) => ({
    get hasSelections(): boolean {
      return (
        self.hasAreas ||
        self.selectedEmploymentTypes ||
        self.selectedWorkModels ||
        self.selectedEmployeeCounts ||
        self.selectedIndustries ||
        self.selectedPerks
      )
    },
    /** What narrows the choice, as the badges under the search field say it. */
    get dirtyFieldLabels(): string[] {
      const workModels = WORK_MODELS.filter((workModel) => self.workModels.includes(workModel))
      const label = (
        name: "search-area" | "employment-type" | "industry" | "perk" | "employee-count",
        count: number,
      ) => translate(`career.filter.filter-summary.${name}-count:label`, { count })
      return [
        self.hasAreas && label("search-area", self.areaCount),
        self.selectedEmploymentTypes && label("employment-type", self.employmentTypeCount),
        self.selectedWorkModels && ` ${workModels.map(getWorkModelLabel).join(", ")}`,
        self.selectedIndustries && label("industry", self.industryCount),
        self.selectedPerks && label("perk", self.perkCount),
        self.selectedEmployeeCounts && label("employee-count", self.employeeCountCount),
      ].filter((text) => text !== false)
    },
    /** The filter as the server takes it. */
    get updateDto(): CareerFilterDto {
      return {
        areas: self.areas?.map((area) => area.map(coordinatesMapper)) ?? null,
        employeeCounts: [...self.employeeCounts],
        employmentTypes: [...self.employmentTypes],
        industries: self.selectedIndustryKeys as IndustryKey[],
        // Without a catalogue, the student can't have chosen: the server gets its own choice back.
        perkKeys: self.rootStore.perkStore.hasPerks ? self.selectedPerkKeys : [...self.perks.keys()],
        workModels: [...self.workModels],
      }
    },
  }))
  .actions((self) => ({
    setUnsent(isUnsent: boolean) {
      self.isUnsent = isUnsent
    },
    setCurrentUpdate(update: Promise<void> | undefined) {
      self.currentUpdate = update
    },
    setRefused(isRefused: boolean) {
      self.isRefused = isRefused
    },
  }))
  .actions((self) => {
    const changes = createOptimisticChanges<CareerFilterSnapshot>()
    /** End the choices that no request has taken along yet. */
    let endings: ReturnType<typeof changes.open>[] = []

    const setFields = (fields: Partial<CareerFilterSnapshot>) =>
      applyCheckedSnapshot(self, { ...getSnapshot<CareerFilterSnapshot>(self), ...fields })

    return {
      setSelf(snapshot: CareerFilterSnapshot) {
        applyCheckedSnapshot(self, snapshot)
      },
      /** Shows a new choice. The server gets it with the next `updateFilter` of the companies or the jobs. */
      setFilter(form: CareerFilterForm) {
        const { perks, ...fields } = filterFormToFormSnapshot(form)
        const change = self.rootStore.perkStore.hasPerks ? { ...fields, perks } : fields
        endings.push(changes.open(getSnapshot<CareerFilterSnapshot>(self), change))
        setFields(change)
        self.setRefused(false)
      },
      /**
       * What a request takes along to have the server keep the filter. Once answered it must be settled: a choice
       * that the server refused is taken back. Postponed, it goes out with the next load that starts either feed.
       */
      startUpdate() {
        const sent = endings
        endings = []
        self.setUnsent(false)
        let finish = () => {}
        self.setCurrentUpdate(new Promise((resolve) => (finish = resolve)))
        const close = () => {
          self.setCurrentUpdate(undefined)
          finish()
        }
        return {
          dto: self.updateDto,
          settle: (isAccepted: boolean) => {
            sent.forEach((end) => setFields(end(isAccepted)))
            self.setRefused(!isAccepted && endings.length === 0)
            close()
          },
          postpone: () => {
            endings = [...sent, ...endings]
            self.setUnsent(true)
            close()
          },
        }
      },
      getFilter: asyncAction(self, () =>
        runRequest(self, "getFilter", getCareerFilter, ({ careerFilter }) =>
          setFields(changes.isAhead() ? { key: careerFilter.key } : careerFilter),
        ),
      ),
    }
  })

export interface CareerFilter extends Instance<typeof CareerFilterModel> {}
