/*
 * Guards the palette's names and see-through values; adding or removing a colour means changing
 * the count.
 */
import { colors, isReColor } from "./colors"

test("knows each colour by name, and nothing else", () => {
  expect(Object.keys(colors)).toHaveLength(275)
  expect(["textPrimary", "statusBarLabel"].filter(isReColor)).toHaveLength(2)
  // Objects inherit `toString`, so a plain `in` check would let it through.
  expect(["white", "neutral", "#ffffff", "toString"].filter(isReColor)).toEqual([])
})

test("keeps the alpha channel of see-through colours", () => {
  expect(colors).toMatchObject({ overlay: "#111217E6", qrCodeDisabled: "#1112174D" })
})
