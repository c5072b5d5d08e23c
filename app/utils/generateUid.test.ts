/*
 * Pins both ends of the random range: 0 gives 0x10000 and almost 1 gives 0x1ffff, and dropping the
 * leading 1 keeps the zeros.
 */
import { generateUid } from "./generateUid"

afterEach(() => jest.restoreAllMocks())

test.each([
  [0, "0000-0000-0000-0000"],
  [1 - Number.EPSILON, "ffff-ffff-ffff-ffff"],
])("has four digits a group at %d", (random, uid) => {
  jest.spyOn(Math, "random").mockReturnValue(random)
  expect(generateUid()).toBe(uid)
  expect(generateUid("")).toBe(uid)
  expect(generateUid("zyr-trace")).toBe(`zyr-trace_${uid}`)
})
