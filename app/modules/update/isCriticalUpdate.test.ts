/*
 * Compares pairs of critical indexes: only a higher available index is critical, so equal, lower
 * and missing ones are not, and a missing running index counts as below 1.
 */
import { isCriticalUpdate } from "./isCriticalUpdate"

const manifest = (criticalIndex?: number) => ({ extra: { expoClient: { extra: { criticalIndex } } } })

test.each([
  [undefined, 1, true],
  [1, 2, true],
  [2, 2, false],
  [2, 1, false],
  [2, undefined, false],
  [undefined, undefined, false],
])("running %s, available %s: critical is %s", (running, available, isCritical) => {
  expect(isCriticalUpdate(manifest(available), manifest(running))).toBe(isCritical)
})

test("no update is not critical", () => expect(isCriticalUpdate(undefined, manifest(0))).toBe(false))
