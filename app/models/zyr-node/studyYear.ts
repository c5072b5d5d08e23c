/** Study years are kept as the first semester of the year. */
export const studyYearToSemester = (year: number) => 2 * year - 1

/** The second semester of a year belongs to it as well. */
export const semesterToStudyYear = (semester: number) => Math.ceil(semester / 2)
