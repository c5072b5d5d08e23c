/*
 * Checks how answers turn into results: without a body, with a mapper that throws, and with one
 * unreadable record in a list; also how keys are put into paths. The last test runs
 * `getCategories` on a stubbed `post`, so the real mappers and the real `readBody` work together.
 */
import type { ApiResponse } from "apisauce"

import { crashReporter } from "@/platform/crashReporter/crashReporter"

import { getCategories } from "./categories/getCategories"
import type { HttpClient } from "./HttpClient"
import { pathSegment } from "./pathSegment"
import { readBody } from "./readBody"

// With a mock in place of the reporter, reports can be counted and none is really sent.
jest.mock("@/platform/crashReporter/crashReporter", () => ({ crashReporter: { reportError: jest.fn() } }))

/**
 * `ok` is true, so `readBody` passes its check for failures and looks at the body.
 */
const answer = (data: unknown) => ({ ok: true, data }) as ApiResponse<unknown>

// The message says "undefined" for all three, null and the empty text included.
test.each([undefined, null, ""])("an answer without a body is bad data: %j", (data) => {
  expect(readBody("GET v5/thing", answer(data), () => ({}))).toEqual({
    kind: "bad-data",
    error: new Error("GET v5/thing response data is undefined"),
  })
})

test("a body that can't be mapped is bad data, an empty one that can is not", () => {
  const error = new Error("x")
  const fail = () => {
    throw error
  }
  // An empty array counts as a body, so the mapper does run.
  expect(readBody("GET v5/thing", answer([]), fail)).toEqual({ kind: "bad-data", error })
  // The mapper's own error is passed on, with the request's name put before its message in place.
  expect(error.message).toBe("GET v5/thing: x")
  expect(readBody("GET v5/thing", answer([]), (things) => ({ things }))).toEqual({ kind: "ok", things: [] })
})

test("a key stays one segment of its path", () => {
  // The two dots may stay: with the slashes escaped they are part of a longer segment and don't
  // lead a level up.
  expect(pathSegment("a/../b?c=1#d")).toBe("a%2F..%2Fb%3Fc%3D1%23d")
  // Escaping can't help these: an empty key would leave the segment blank, and dots alone would be
  // resolved as steps in the path.
  for (const key of ["", ".", ".."]) expect(() => pathSegment(key)).toThrow()
})

test("the category fixtures leave out, and report, what can't be mapped", async () => {
  const post = jest.fn().mockResolvedValue(
    answer({
      perkCategories: [
        { name: "Food", perks: [{ perkKey: "lunch", emoji: "🥗", name: "Lunch" }] },
        { name: "Broken", perks: [{ perkKey: "gold", emoji: null, name: "Gold" }] },
        { name: "Health", perks: [{ perkKey: "gym", emoji: "🏋️", name: "Gym" }] },
      ],
      subjectAreaCategories: [
        { subjectAreaCategoryKey: "it", name: "IT", subjectAreas: [{ subjectAreaKey: "ai", name: "AI" }] },
      ],
      offerCategories: [{ offerCategoryKey: "travel", emoji: "🚆", name: "Travel" }],
    }),
  )

  // "Gold" has no emoji and is left out. With it goes "Broken", since a category of perks appears
  // only as a field of its perks. The result is "ok" all the same.
  expect(await getCategories("sv")({ post } as unknown as HttpClient)).toEqual({
    kind: "ok",
    perks: [
      { key: "lunch", category: "Food", emoji: "🥗", name: "Lunch" },
      { key: "gym", category: "Health", emoji: "🏋️", name: "Gym" },
    ],
    subjectAreaCategories: [
      {
        key: "it",
        name: "IT",
        subjectAreas: { ai: { key: "ai", category: { key: "it", name: "IT" }, name: "AI" } },
        showSubjectAreas: false,
      },
    ],
    offerCategories: [{ key: "travel", emoji: "🚆", name: "Travel" }],
  })
  expect(post).toHaveBeenCalledWith("v5/categories", { language: "sv" })
  expect(crashReporter.reportError).toHaveBeenCalledTimes(1)
  expect(crashReporter.reportError).toHaveBeenCalledWith(
    new Error("POST v5/categories: emoji is null, not a text"),
    "bad-data",
  )
})
