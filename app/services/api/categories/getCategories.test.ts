/*
 * Checks that an entry without its key is left out while its neighbour survives, for perks,
 * subject areas and offer categories alike.
 */
import { crashReporter } from "@/platform/crashReporter/crashReporter"

import type { HttpClient } from "../HttpClient"
import { getCategories } from "./getCategories"

test("an entry without a key costs the catalogue only itself", async () => {
  // Mocked so that nothing reported during the test reaches the real reporter.
  jest.spyOn(crashReporter, "reportError").mockReturnValue()
  // Lacks every key; the valid entries below add theirs to it.
  const named = { emoji: "x", name: "Name" }
  const data = {
    perkCategories: [{ name: "All", perks: [named, { ...named, perkKey: "p" }] }],
    subjectAreaCategories: [
      {
        subjectAreaCategoryKey: "s",
        name: "All",
        subjectAreas: [named, { ...named, subjectAreaKey: "law" }],
      },
    ],
    offerCategories: [named, { ...named, offerCategoryKey: "o" }],
  }
  // post is the one method that getCategories calls, hence the cast.
  const client = { post: async () => ({ ok: true, data }) } as unknown as HttpClient

  // toMatchObject ignores extra fields such as emoji, but arrays must have equal length, so a
  // keyless perk that slipped through would fail the test.
  expect(await getCategories("en")(client)).toMatchObject({
    kind: "ok",
    perks: [{ key: "p" }],
    subjectAreaCategories: [{ key: "s", subjectAreas: { law: { key: "law" } } }],
    offerCategories: [{ key: "o" }],
  })
})
