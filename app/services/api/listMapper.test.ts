/*
 * Checks that listMapper keeps going past a record whose mapper throws.
 */
import { crashReporter } from "@/platform/crashReporter/crashReporter"

import { listMapper } from "./listMapper"

test("one bad record costs only itself, and is reported", () => {
  const report = jest.spyOn(crashReporter, "reportError").mockReturnValue()
  const mapper = (name: string | null, index: number) =>
    name === "hidden" ? null : name!.length + index * 10

  // "" gives 0 + 0, null throws, "hidden" is dropped unreported, and "four" gives 4 + 30: indexes
  // are those of the unfiltered list.
  expect(listMapper(mapper, ["", null, "hidden", "four"])).toEqual([0, 34])
  expect(report.mock.calls).toEqual([[expect.any(TypeError), "bad-data"]])
})
