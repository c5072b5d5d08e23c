import type { Language } from "@/i18n/I18nIndex"

import {
  type SubjectAreaCategoryDto,
  subjectAreaCategoryMapper,
} from "../categories/subjectAreaCategoryMapper"
import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { readBody } from "../readBody"

/** Fetches the catalogue of subject areas, also for those who are still signing up. */
export const getSubjectAreas = (language: Language) => async (client: HttpClient) => {
  const response = await client.get<SubjectAreaCategoryDto[]>("/v4/subject-area-categories", { language })
  return readBody("GET v4/subject-area-categories", response, (dtos) => ({
    subjectAreaCategories: listMapper(subjectAreaCategoryMapper, dtos),
  }))
}
