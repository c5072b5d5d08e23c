/*
 * Checks the card's height for all eight combinations of images, comments and reactions.
 */
import { getPostCardHeight } from "./postCardLayout"

test.each([
  ["images, comments, reactions", 395],
  ["images, comments", 395],
  ["images, reactions", 344],
  ["comments, reactions", 252],
  ["images", 320],
  ["comments", 228],
  ["reactions", 168],
  ["a message alone", 140],
])("a card with %s is %d points high", (content, height) => {
  // The row's title is also its input: "a message alone" holds none of the three words.
  const has = (part: string) => content.includes(part)
  const facts = { hasImages: has("images"), hasComments: has("comments"), hasReactions: has("reactions") }
  expect(getPostCardHeight(facts)).toBe(height)
})
