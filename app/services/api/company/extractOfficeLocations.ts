import { listMapper } from "../listMapper"
import { isCompanyDtoV2 } from "./isCompanyDtoV2"
import { type OfficeLocationDto, officeLocationMapper } from "./officeLocationMapper"

type WithLocations = { officeLocations?: OfficeLocationDto[] | null }

/** The offices of companies or profiles, in any of the server's forms. */
export const extractOfficeLocations = (records: readonly object[], filtered = false) =>
  listMapper((record) => {
    const { officeLocations } = isCompanyDtoV2(record) ? record.companyProfile : (record as WithLocations)
    return listMapper(officeLocationMapper(filtered), officeLocations ?? [])
  }, records).flat()
