/*
 * Checks translate from choosing a language and finding the entry to picking a plural form and
 * filling in placeholders. The active language is state shared by all calls, so tests that need
 * Swedish set it first and a hook puts English back afterwards. Expected values are mostly real
 * texts from the tables, which means that rewording one of those can fail a test here. The last
 * test is mainly about types and does its work when the file is type-checked.
 */
import { setLocale, translate, type TxKeyPath } from "./I18nIndex"

describe("translate", () => {
  // Without this, a test that switches to Swedish would leave it active for those after it,
  // several of which expect English without setting it.
  afterEach(() => setLocale("en"))

  // The count is converted with Number before a form is chosen, so "1" takes the singular, while
  // "1+" is not a number and takes the general form. The text shows the count as it was passed.
  // Swedish has a single text for this key, so there the count is only inserted.
  it.each([
    ["en", 0, "0 Companies"],
    ["en", 1, "1 Company"],
    ["en", 2, "2 Companies"],
    ["en", "1", "1 Company"],
    ["en", "1+", "1+ Companies"],
    ["sv", 0, "0 Företag"],
    ["sv", 1, "1 Företag"],
  ] as const)("picks the %s text for a count of %s", (language, count, text) => {
    setLocale(language)
    expect(translate("profile-screen.following.company-count", { count })).toBe(text)
  })

  // This entry has no zero form, so a count of 0 falls through to `other`.
  it("takes the general form for none when there is no form for it", () => {
    const key = "error.purchase-ticket.payment-timeout"
    expect(translate(key, { count: 0 })).toBe(translate(key, { count: 2 }))
    // Makes sure the two forms really differ; if they read the same, the line above would hold
    // whichever form was picked.
    expect(translate(key, { count: 0 })).not.toBe(translate(key, { count: 1 }))
  })

  // The fallback works per key: one settings text comes out in English while its neighbour, which
  // has a Swedish text, stays Swedish.
  it("falls back to English where the active language has no text", () => {
    setLocale("sv")
    expect(translate("settings.kivo-pay.header-text")).toBe("Kivo Pay")
    expect(translate("settings.kivo-pay.payment-methods:section-title")).toBe("Betalsätt")
  })

  // Only the placeholder itself is replaced and nothing is trimmed, so the spaces on both sides of
  // the words remain.
  it("leaves the words around an empty value as they stand", () => {
    const options = { cardProviderName: "", lastFourDigits: "" }
    expect(translate("settings.kivo-pay.payment-methods:card-label", options)).toBe(" ending in ")
  })

  it("inserts values literally", () => {
    // Each part would change under a different way of inserting: "$&" is special in a replacement
    // string but not in a replacer function's result, "%{author}" would be filled in again by a
    // second pass, and "<b>" would change if markup were escaped.
    const author = "$& %{author} <b>"
    expect(translate("department-posts-screen.author-wrote-a-post", { author })).toBe(
      `<f>${author}</f> wrote a post`,
    )
  })

  // The keys fail in different ways: "settings" stops at a group that is no plural entry, the next
  // names nothing, "settings.header-text.length" tries to go on inside a text, and
  // "constructor.name" reaches an inherited function, which the lookup does not enter because it
  // is not an object. In each case the key comes back unchanged.
  it.each(["settings", "settings.no-such-text", "settings.header-text.length", "constructor.name", ""])(
    "yields a text for the unknown key %p",
    (key) => expect(translate(key as TxKeyPath)).toBe(key),
  )

  it("has keys that the compiler checks", () => {
    // The assertion keeps the type at both levels. Without it the constant would have the type
    // "phd" alone, and the template key below would be checked for one level instead of two.
    const level = "phd" as "phd" | "master"
    expect(translate(`study-level.${level}`)).toBe("PhD")
    // @ts-expect-error: misspelt
    translate("settings.haeder-text")
    // @ts-expect-error: "primary" is no study level
    translate(`study-level.${level as "phd" | "primary"}`)
    // @ts-expect-error: a group has no text
    translate("settings.general")
  })
})
