/*
 * Fakes the device's font scale and checks the line limit that comes out.
 */
import { PixelRatio } from "react-native"
import { getLineLimit } from "./getLineLimit"

// 2 lines at 1.3 make 2.6, rounded up to 3, while a scale of 0.8 counts as 1.
test.each([
  ["small letters", 0.8, { numberOfLines: 2 }, 2],
  ["large letters", 1.3, { numberOfLines: 2 }, 3],
  ["no limit", 2, {}, undefined],
  ["a text that shrinks instead", 2, { numberOfLines: 1, adjustsFontSizeToFit: true }, 1],
  ["a text that never grows", 2, { numberOfLines: 1, allowFontScaling: false }, 1],
])("%s", (_, fontScale, text, limit) => {
  jest.spyOn(PixelRatio, "getFontScale").mockReturnValue(fontScale)
  expect(getLineLimit(text)).toBe(limit)
})
