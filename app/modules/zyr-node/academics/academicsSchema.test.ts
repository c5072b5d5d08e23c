/*
 * Runs the schema on good and bad answers. A number as expectation is the semester that must come
 * out, a string is text that the error must contain.
 */
import { academicsSchema } from "./academicsSchema"

const studies = { orgNodeKeys: ["sweden", "talmu"], studyLevel: "bachelor" }

// A study year becomes its first semester: 3 gives 5 and 6 gives 11. By the same steps 7 would
// give 13, above the schema's limit of 12.
test.each([
  ["a semester", { semester: 5 }, false, 5],
  ["a study year", { semester: 3 }, true, 5],
  ["the last study year", { semester: 6 }, true, 11],
  ["a semester that is no study year", { semester: 7 }, true, "semester"],
  ["a semester taken back", { semester: null }, false, "Required"],
  ["a study year taken back", { semester: null }, true, "Required"],
  ["a study level taken back", { semester: 1, studyLevel: null }, false, "Required"],
  ["no place of study", { semester: 1, orgNodeKeys: [] }, false, "Required"],
])("%s", async (_, answers, isSegmentationTypeYear, expected) => {
  const validation = academicsSchema.validate(
    { ...studies, ...answers },
    { context: { isSegmentationTypeYear } },
  )
  if (typeof expected === "string") await expect(validation).rejects.toThrow(expected)
  else await expect(validation).resolves.toEqual({ ...studies, semester: expected })
})
