/** How many subject areas a student may pick. */
export const MAX_SUBJECT_AREA_COUNT = 4
