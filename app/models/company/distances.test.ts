/*
 * Checks both formulas on one pair of cities, in kilometres and in miles.
 */
import { geoDistance, haversineDistance } from "./distances"

const stockholm = { latitude: 59.3293, longitude: 18.0686 }
const gothenburg = { latitude: 57.7089, longitude: 11.9746 }

test("measures from Stockholm to Gothenburg, and to itself", () => {
  // Precision -1 lets the result be off by less than 5.
  expect(haversineDistance(stockholm, gothenburg)).toBeCloseTo(398, -1)
  expect(geoDistance(stockholm, gothenburg)).toBeCloseTo(247, -1)
  expect(geoDistance(stockholm, stockholm)).toBe(0)
})
