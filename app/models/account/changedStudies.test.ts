/*
 * Checks which semesters from a form count as a change.
 */
import { changedStudies } from "./changedStudies"

const held = { semester: 4, studyLevel: "bachelor", segmentationType: "year" } as const

// Semesters 3 and 4 share a study year, so 3 is dropped; 5 falls in another.
test.each([
  ["the year shown, for its second semester", 3, held, undefined],
  ["another year", 5, held, 5],
  ["a semester, where those count", 3, { ...held, segmentationType: "semester" } as const, 3],
])("a form that gives %s", (_, semester, before, sent) => {
  expect(changedStudies({ semester }, before).semester).toBe(sent)
})
