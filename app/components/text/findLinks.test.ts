/*
 * Runs findLinks on sample sentences and compares labels and urls, the pieces between links, and
 * the time that long unbroken texts take.
 */
import { findLinks } from "./findLinks"

/**
 * Plain pieces have no url and drop out here, which leaves pairs of label and url.
 */
const linksOf = (text: string) =>
  findLinks(text)
    .filter(({ url }) => url)
    .map(({ text: label, url }) => [label, url])

// In the second row the final dot and bracket are cut off, while the pair around b stays, since
// its opening half is inside the link.
test.each([
  ["Read www.kivo.test/ball/ first", [["kivo.test/ball", "http://www.kivo.test/ball/"]]],
  [
    "(see https://kivo.test/a_(b)?c=1&d=2).",
    [["kivo.test/a_(b)?c=1&d=2", "https://kivo.test/a_(b)?c=1&d=2"]],
  ],
  [
    "Write to ada.l@mail.kivo.test, or mailto:bo@kivo.test!",
    [
      ["ada.l@mail.kivo.test", "mailto:ada.l@mail.kivo.test"],
      ["bo@kivo.test", "mailto:bo@kivo.test"],
    ],
  ],
  [
    "Skriv till åsa.öberg@blå.test eller mailto:a\u030asa@kivo.test, 写给bo@kivo.test",
    [
      ["åsa.öberg@blå.test", "mailto:åsa.öberg@blå.test"],
      ["a\u030asa@kivo.test", "mailto:a\u030asa@kivo.test"],
      ["bo@kivo.test", "mailto:bo@kivo.test"],
    ],
  ],
  [
    "www.å.test… »HTTPS://KIVO.TEST»",
    [
      ["å.test", "http://www.å.test"],
      ["KIVO.TEST", "HTTPS://KIVO.TEST"],
    ],
  ],
  ["kivo.test, kl.18.30, 08-123 45 67, #ball, @ada, javascript:alert(1), http://", []],
])("finds the addresses in %s", (text, links) => {
  expect(linksOf(text)).toEqual(links)
})

test("keeps the text between the links", () => {
  expect(findLinks("a www.b.test c").map(({ text }) => text)).toEqual(["a ", "b.test", " c"])
})

test.each(["a".repeat(100_000), `www.a.test${"!".repeat(100_000)}`, `www.a.test${")".repeat(100_000)}`])(
  "copes with a long text without spaces",
  (text) => {
    const start = performance.now()
    const pieces = findLinks(text)
    expect(performance.now() - start).toBeLessThan(1000)
    expect(pieces.map((piece) => piece.text).join("")).toBe(text.replace("www.", ""))
  },
)
