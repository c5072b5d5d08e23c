/*
 * Checks the filter schema without rendering anything, by laying single fields over a fixture form
 * and asking whether the result is valid.
 */
import { careerFilterForm } from "@/models/career-filter/careerFilterForm.fixture"

import { careerFilterSchema } from "./useCareerFilterSchema"

const corner = (latitude: number, longitude: number) => ({ latitude, longitude })
const schema = careerFilterSchema(["fika"])
/**
 * The schema is built for one perk, so the forms tick it unless a case brings its own perkKeys,
 * which are spread later and win.
 */
const ticked = { perkKeys: { fika: true } }

// The limits themselves are allowed: 90 and 180 pass, 90.1 and 180.1 fail.
test.each([
  ["the whole world", { areas: null }, true],
  ["the ends of the world", { areas: [[corner(90, -180), corner(-90, 180)]] }, true],
  ["a place beyond the pole", { areas: [[corner(90.1, 0)]] }, false],
  ["a place beyond the date line", { areas: [[corner(0, 180.1)]] }, false],
  ["no perk", { perkKeys: { fika: false } }, false],
  ["no way to work", { workModels: { onsite: false, hybrid: false, remote: false } }, false],
])("%s", (_, fields, isValid) => {
  expect(schema.isValidSync(careerFilterForm({ ...ticked, ...fields }))).toBe(isValid)
})

test("without a catalogue of perks, none has to be ticked", () => {
  expect(careerFilterSchema([]).isValidSync(careerFilterForm({ perkKeys: {} }))).toBe(true)
})
