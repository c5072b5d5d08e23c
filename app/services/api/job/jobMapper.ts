/*
 * Turns the server's job records into the app's own shape, in two sizes. partialJobMapper makes
 * the fields that lists need, and jobMapper spreads the same fields and puts the rest under
 * `details`. In a list, listMapper passes the index as `position`: with `start` 21, the third job
 * gets feedIndex 21 + 2 = 23. With `start` 0 the `&&` stops at once, so feedIndex stays 0 wherever
 * the job stands.
 */
import { anyToReferenceMap } from "@/utils/anyToReferenceMap"

import { dateMapper } from "../dateMapper"
import { requiredText } from "../requiredText"
import { contactDetailsMapper } from "../value/contactDetailsMapper"
import { requiredImageMapper } from "../value/imageSourceMapper"
import type { JobDto, PartialJobDto } from "./JobDto"

/** `start` is the place of the list's first job in the job feed, from 1. Other lists have none. */
export const partialJobMapper =
  (start = 0) =>
  (dto: PartialJobDto, position = 0) => ({
    key: requiredText(dto.jobKey, "jobKey"),
    companyKey: requiredText(dto.company.companyKey, "company.companyKey"),
    companyLogo: requiredImageMapper(dto.company.logo),
    companyName: requiredText(dto.company.name, "company.name"),
    coverImage: requiredImageMapper(dto.coverImage),
    employmentType: dto.employmentType,
    feedIndex: start && start + position,
    locations: dto.officeLocations?.length
      ? anyToReferenceMap(dto.officeLocations, "officeLocationKey")
      : null,
    saved: dto.isSaved,
    startDate: dateMapper(dto.startDate),
    title: requiredText(dto.title, "title"),
    visited: false,
    workModel: dto.workModel,
  })

/**
 * A job mapped here has feedIndex 0, as no start is passed on. Missing optional texts become null
 * rather than undefined.
 */
export const jobMapper = () => (dto: JobDto) => ({
  ...partialJobMapper()(dto),
  details: {
    companyKey: dto.company.companyKey,
    contactDetails: {
      ...contactDetailsMapper({ email: dto.contactEmail, phone: dto.contactPhone }, "job"),
      name: dto.contactName ?? null,
    },
    description: requiredText(dto.description, "description"),
    endDate: dateMapper(dto.endDate),
    originalJobUrl: dto.originalJobUrl ?? null,
    qualifications: dto.qualifications ?? null,
  },
})
