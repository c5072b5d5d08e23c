/*
 * Maps a subject area category and indexes its areas by key.
 */
import { listMapper } from "../listMapper"
import { requiredText } from "../requiredText"

export type SubjectAreaCategoryDto = {
  subjectAreaCategoryKey: string
  name: string
  subjectAreas: { subjectAreaKey: string; name: string }[]
}

export const subjectAreaCategoryMapper = (dto: SubjectAreaCategoryDto) => {
  // Built before the areas, because each of them refers to it. It doesn't hold the areas, which
  // keeps the result free of cycles.
  const category = {
    key: requiredText(dto.subjectAreaCategoryKey, "subjectAreaCategoryKey"),
    name: requiredText(dto.name, "name"),
  }
  const subjectAreas = listMapper(
    ({ subjectAreaKey, name }) => ({
      key: requiredText(subjectAreaKey, "subjectAreaKey"),
      category,
      name: requiredText(name, "name"),
    }),
    dto.subjectAreas,
  )
  // If two areas share a key, the later one replaces the earlier. showSubjectAreas doesn't come
  // from the server and starts as false.
  return {
    ...category,
    subjectAreas: Object.fromEntries(subjectAreas.map((area) => [area.key, area])),
    showSubjectAreas: false,
  }
}
