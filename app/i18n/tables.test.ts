/*
 * Compares the English and Swedish tables with each other, so that a text added, renamed or moved
 * in one language alone makes a test fail. Both tables are first flattened into maps from dotted
 * key to text, and the tests then work on those maps. Intended differences are listed by key in
 * the constants, which have to be updated along with the tables. The remaining tests look at the
 * wording itself: placeholders, highlights, empty texts and a button label quoted in its
 * instructions.
 */
import { en } from "./en"
import { sv } from "./sv"
import type { Table } from "./translations"

/**
 * Keys left out of the comparison on the English side only. Once one of them gets a Swedish text
 * it must leave this list, or the key comparison fails.
 */
const englishOnly = [
  "posts-section.event-posts-heading",
  "settings.kivo-pay.header-text",
  "settings.kivo-pay.placeholder",
]
/**
 * The counterpart for Swedish. Such a key has no English twin, so the placeholder test passes over
 * it too.
 */
const swedishOnly = ["ticket-cart.food-preferences-instructions"]
/**
 * Entries with plural forms in English but a single text in Swedish. The key comparison folds
 * their English forms into one key, so giving one of them Swedish forms means removing it here.
 */
const pluralInEnglishOnly = [
  "app-search.result-count",
  "career.company-list.count-label",
  "career.job-list.count-label",
  "offers.missing-required-membership-dialog.title",
  "profile-screen.following.company-count",
  "ticket-scanner.ticket-details.unverified-required-memberships.information",
]
/**
 * The one Swedish text whose placeholders are expected to differ from its English twin.
 */
const withoutCountInSwedish = "career.filter.search-area-count.one"

/**
 * Recurses through the groups with the path so far as prefix: { a: { b: "x" } } gives [["a.b",
 * "x"]]. Plural entries get no special treatment, so their forms come out as separate keys ending
 * in .one or .other. flatMap keeps the order of the table, which the key comparison relies on.
 */
const textsOf = (table: Table, path = ""): [key: string, text: string][] =>
  Object.entries(table).flatMap(([name, entry]): [string, string][] =>
    typeof entry === "string" ? [[path + name, entry]] : textsOf(entry, `${path}${name}.`),
  )

/**
 * A Map keeps insertion order, so its keys can be compared as a sequence as well as looked up.
 */
const english = new Map(textsOf(en))
const swedish = new Map(textsOf(sv))

/**
 * Duplicates and order are dropped, since a translation may repeat a placeholder or move it within
 * the sentence. A text without placeholders makes match return null, which Set takes as no
 * elements.
 */
const placeholders = (text = "") => [...new Set(text.match(/%\{\w+\}/g))].sort()
/**
 * Unlike placeholders, tags keep their order and repetitions, so a closing tag before its opening
 * one shows up as a difference.
 */
const highlights = (text = "") => text.match(/<\/?f>/g) ?? []

describe("translation tables", () => {
  it("hold the same keys in the same order", () => {
    // Matches the forms of the listed entries only. The dots are escaped to match literally, and
    // the anchors keep longer keys that merely contain a listed one from matching.
    const plural = new RegExp(
      `^(${pluralInEnglishOnly.join("|").replaceAll(".", "\\.")})\\.(zero|one|other)$`,
    )
    // Turns app-search.result-count.one and app-search.result-count.other into the same
    // app-search.result-count. The Set keeps it once, at the place of the first form, so the order
    // still agrees with the single Swedish key.
    const englishKeys = new Set([...english.keys()].map((key) => key.replace(plural, "$1")))
    // Comparing arrays rather than sets makes the order count. Each side drops only its own
    // exceptions, so a key listed for one language but present in both fails here.
    expect([...swedish.keys()].filter((key) => !swedishOnly.includes(key))).toEqual(
      [...englishKeys].filter((key) => !englishOnly.includes(key)),
    )
  })

  it("have the same placeholders and highlights in both languages", () => {
    // Walks the Swedish texts, so a key found only in English is not looked at here.
    const differing = [...swedish].filter(([key, text]) => {
      // A Swedish text that stands for several English forms has no twin under its own key and is
      // held against the general form: career.job-list.count-label is compared with
      // career.job-list.count-label.other.
      const twin = english.get(key) ?? english.get(`${key}.other`)
      // String joins each list with commas, giving values such as "%{date},%{time}" that compare
      // by content; two arrays would compare by identity and always differ.
      return (
        twin !== undefined &&
        (String(placeholders(text)) !== String(placeholders(twin)) ||
          String(highlights(text)) !== String(highlights(twin)))
      )
    })
    // Expects the exact list, so the test also fails when the known exception no longer differs
    // and its constant should go.
    expect(differing.map(([key]) => key)).toEqual([withoutCountInSwedish])
  })

  // Reading the English texts is enough for shared keys, because the test above holds the Swedish
  // highlights to the same tags.
  it("highlight at most one part of a text", () => {
    // No tags join to an empty string and one pair to "<f>,</f>". A second pair, a lone tag or a
    // reversed pair gives something else.
    for (const text of english.values()) expect(["", "<f>,</f>"]).toContain(String(highlights(text)))
  })

  // The first item of each row fills the %s in the test name; the second is the flattened table to
  // check.
  it.each([
    ["English", english],
    ["Swedish", swedish],
  ])("leave no %s text empty but those of the company connection's own failures", (_, texts) => {
    // Trimming makes a text of mere whitespace count as empty. Both languages must have exactly
    // these two keys, in this order.
    expect([...texts].filter(([, text]) => text.trim() === "").map(([key]) => key)).toEqual([
      "career.company-profile.connect-dialog.connect-feedback.error",
      "career.company-profile.disconnect-dialog.disconnect-feedback.error",
    ])
  })

  // The instructions quote the button's label, so rewording the button without rewording them
  // fails here.
  it.each([
    ["English", english],
    ["Swedish", swedish],
  ])("name the auto-reserve button in %s as it is labelled", (_, texts) => {
    // Label and instructions are paired form by form: the singular instructions must quote the
    // singular label, and the plural ones the plural label.
    for (const form of ["one", "other"]) {
      const label = texts.get(`ticket-checkout.auto-reserve-tickets:button-text.${form}`)
      const instructions = texts.get(`ticket-checkout.auto-reserve-ticket-instructions.body.${form}`)
      // The quotation marks must enclose the whole label. Either the straight or the curly mark is
      // accepted, since the languages may quote differently.
      expect(instructions).toMatch(new RegExp(`["”]${label}["”]`))
    }
  })
})
