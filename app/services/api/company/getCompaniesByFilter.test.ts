/*
 * Checks how a page of the career feed is mapped, by running getCompaniesByFilter on a fake client
 * that answers with the given records.
 */
import { crashReporter } from "@/platform/crashReporter/crashReporter"

import type { HttpClient } from "../HttpClient"
import type { PartialCompanyDto } from "./CompanyDto"
import { companyDto, officeDto } from "./companyDto.fixture"
import { getCompaniesByFilter } from "./getCompaniesByFilter"

/**
 * With an offset of 10, the page's first company has place 11.
 */
const fetchPage = (data: PartialCompanyDto[]) => {
  const client = { post: async () => ({ ok: true, data }) } as unknown as HttpClient
  return getCompaniesByFilter({ offset: 10, limit: 10 })(client)
}

test("a company that can't be read costs neither the others nor their places in the feed", async () => {
  // Keeps the report on the unreadable company from the real crash reporter.
  jest.spyOn(crashReporter, "reportError").mockReturnValue()
  const page = await fetchPage([
    companyDto("bank", { officeLocations: [officeDto("quay")], isPromoted: undefined }),
    companyDto("circus", { employmentTypes: ["acrobat" as "thesis"], officeLocations: [] }),
    companyDto("forge", {
      officeLocations: null,
      employmentTypes: ["summer_job", "fulltime", "apprenticeship", "parttime"],
    }),
  ])

  // The circus would be at 12, so the forge keeps 11 + 2 = 13. Summer jobs and apprenticeships
  // share a priority, so those two stay in the order in which they came.
  expect(page).toMatchObject({
    kind: "ok",
    companies: [
      { key: "bank", feedIndex: 11, isPromoted: true, profile: { locations: { quay: "quay" } } },
      {
        key: "forge",
        feedIndex: 13,
        isPromoted: false,
        profile: {
          locations: null,
          employmentTypes: ["fulltime", "parttime", "summer_job", "apprenticeship"],
        },
      },
    ],
    officeLocations: [{ key: "quay", filtered: true }],
  })
})
