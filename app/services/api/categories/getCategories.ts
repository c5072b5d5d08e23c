/*
 * Fetches perks, subject areas and offer categories for a language and maps each list with its own
 * mapper. The lists go through listMapper, so an entry without a key is left out and the rest of
 * the catalogue stays usable.
 */
import type { Language } from "@/i18n/I18nIndex"

import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { readBody } from "../readBody"
import { type OfferCategoryDto, offerCategoryMapper } from "./offerCategoryMapper"
import { type PerkCategoryDto, perkCategoryMapper } from "./perkCategoryMapper"
import { type SubjectAreaCategoryDto, subjectAreaCategoryMapper } from "./subjectAreaCategoryMapper"

type CategoriesDto = {
  perkCategories: PerkCategoryDto[]
  subjectAreaCategories: SubjectAreaCategoryDto[]
  offerCategories: OfferCategoryDto[]
}

/** Fetches the fixtures that every user needs, in one call. */
export const getCategories = (language: Language) => async (client: HttpClient) => {
  const response = await client.post<CategoriesDto>("v5/categories", { language })
  // perkCategoryMapper gives a list for each category, and flat joins them: categories with 3 and
  // 2 perks give one list of 5. Each perk carries its category's name, so the grouping isn't lost.
  return readBody("POST v5/categories", response, (dto) => ({
    perks: listMapper(perkCategoryMapper, dto.perkCategories).flat(),
    subjectAreaCategories: listMapper(subjectAreaCategoryMapper, dto.subjectAreaCategories),
    offerCategories: listMapper(offerCategoryMapper, dto.offerCategories),
  }))
}
