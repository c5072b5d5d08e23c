const pages = [
  ["orgNodeKeys"],
  ["studyLevel", "semester"],
  ["subjectAreas"],
  ["firstName", "lastName", "email"],
]

/** The page with the first of the failing fields. All others are on the last page of the form. */
export const getFirstFailingPage = (fields: readonly string[]) => {
  const page = pages.findIndex((names) => names.some((name) => fields.includes(name)))
  return page < 0 ? pages.length : page
}
