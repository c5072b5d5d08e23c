import { PixelRatio, type TextProps } from "react-native"

type LimitedText = Pick<
  TextProps,
  "numberOfLines" | "adjustsFontSizeToFit" | "allowFontScaling" | "maxFontSizeMultiplier"
>

/**
 * Larger letters need more lines for the same words. Texts that the system may not enlarge freely stand in frames
 * that can't grow.
 */
export const getLineLimit = (text: LimitedText) => {
  const { numberOfLines, adjustsFontSizeToFit, allowFontScaling = true, maxFontSizeMultiplier } = text
  const hasFixedFrame = adjustsFontSizeToFit || !allowFontScaling || maxFontSizeMultiplier
  if (!numberOfLines || hasFixedFrame) return numberOfLines
  return Math.ceil(numberOfLines * Math.max(PixelRatio.getFontScale(), 1))
}
