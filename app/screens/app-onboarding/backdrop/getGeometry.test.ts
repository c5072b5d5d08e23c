/*
 * Checks the positions at a width of 360: gap 42, slots 72.
 */
import { getGeometry } from "./getGeometry"

test("spaces the mock tabs evenly, and ends them on the real tabs around home", () => {
  expect(getGeometry(360, 3)).toEqual([
    { x: 42, endX: 4 },
    { x: 148, endX: 76 },
    { x: 254, endX: 220 },
  ])
})
