/*
 * Sends the filter as the body, and offset and limit as parameters. The answer becomes companies
 * with their places in the feed, and their offices, marked as filtered.
 */
import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { readBody } from "../readBody"
import type { CareerFilterDto } from "../career-filter/CareerFilterDto"
import type { PartialCompanyDto } from "./CompanyDto"
import { partialCompanyMapper } from "./companyMapper"
import { extractOfficeLocations } from "./extractOfficeLocations"

type Page = { offset: number; limit: number; updateCareerFilterDto?: CareerFilterDto }

/** Fetches a page of the career feed. The server keeps a filter that is sent along. */
export const getCompaniesByFilter =
  ({ updateCareerFilterDto, ...params }: Page) =>
  async (client: HttpClient) => {
    const path = "/v4/companies/by-filter"
    const response = await client.post<PartialCompanyDto[]>(path, updateCareerFilterDto, { params })
    // `receivedCount` includes records that can't be read, so it may exceed the number of
    // companies. Places count from 1, hence the 1 added to the offset.
    return readBody("POST v4/companies/by-filter", response, (dtos) => ({
      receivedCount: dtos.length,
      companies: listMapper(partialCompanyMapper(params.offset + 1), dtos),
      officeLocations: extractOfficeLocations(dtos, true),
    }))
  }
