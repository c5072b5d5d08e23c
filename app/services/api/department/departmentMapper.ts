/*
 * Maps a department with all its details: the fields that lists have come from
 * partialDepartmentMapper, the others go under `details`.
 */
import { type ContactDetailsDto, contactDetailsMapper } from "../value/contactDetailsMapper"
import { CURRENCIES } from "../value/currencies"
import type { CurrencyDto } from "../value/CurrencyDto"
import { type ImageDto, imageSourceMapper } from "../value/imageSourceMapper"
import { type PartialDepartmentDto, partialDepartmentMapper } from "./partialDepartmentMapper"

export type DepartmentDto = PartialDepartmentDto &
  ContactDetailsDto & { about?: string | null; coverImage?: ImageDto | null; currency?: CurrencyDto | null }

/**
 * An `about` of nothing but spaces becomes null, as trimming leaves an empty text. A currency that
 * isn't among CURRENCIES becomes null too.
 */
export const departmentMapper = (dto: DepartmentDto) => ({
  ...partialDepartmentMapper(dto),
  details: {
    about: dto.about?.trim() || null,
    contactDetails: contactDetailsMapper(dto, "dpmt"),
    coverImage: imageSourceMapper(dto.coverImage),
    currency: CURRENCIES.find((currency) => currency === dto.currency) ?? null,
  },
})
