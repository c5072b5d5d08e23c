/*
 * Checks the selection and the final order on a branch whose 25 departments exceed the 20 that are
 * suggested.
 */
import type { Department } from "@/models/ModelsIndex"
import { getSuggestedDepartments } from "./getSuggestedDepartments"

const nodeWith = (zyrNodeType: Department["zyrNodeType"], count: number) => ({
  unfollowedDepartmentsByName: Array.from(
    { length: count },
    // The letters mix the levels up in the alphabet.
    (_, index) => ({ name: `${String.fromCharCode(65 + index)} ${zyrNodeType}`, zyrNodeType }) as Department,
  ),
})

test("suggests the nearest departments, by name", () => {
  const branch = [
    nodeWith("country", 0),
    nodeWith("school", 7),
    nodeWith("union", 10),
    nodeWith("section", 8),
  ]
  const names = getSuggestedDepartments(branch).map(({ name }) => name)

  expect(names).toHaveLength(20)
  expect(names.filter((name) => name.endsWith("section"))).toHaveLength(8)
  expect(names.filter((name) => name.endsWith("union"))).toHaveLength(10)
  // Eight sections and ten unions take 18 places, so two are left for the school's seven, in the
  // order they were given.
  expect(names.filter((name) => name.endsWith("school"))).toEqual(["A school", "B school"])
  // Nearness decides who gets in, not where they stand in the result.
  expect(names.slice(0, 4)).toEqual(["A school", "A section", "A union", "B school"])
})
