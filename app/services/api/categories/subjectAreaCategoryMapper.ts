export type SubjectAreaCategoryDto = {
  subjectAreaCategoryKey: string
  name: string
  subjectAreas: { subjectAreaKey: string; name: string }[]
}

export const subjectAreaCategoryMapper = (dto: SubjectAreaCategoryDto) => {
  const category = { key: dto.subjectAreaCategoryKey, name: dto.name }
  return {
    ...category,
    subjectAreas: Object.fromEntries(
      dto.subjectAreas.map(({ subjectAreaKey, name }) => [
        subjectAreaKey,
        { key: subjectAreaKey, category, name },
      ]),
    ),
    showSubjectAreas: false,
  }
}
