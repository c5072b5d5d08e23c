import { isReColor, type ReColor } from "@/theme/ThemeIndex"

const tokensOf = (watermark: number) =>
  ["Text", "BackgroundStart", "BackgroundEnd"].map((part) => `avatarPlaceholder${watermark}${part}`)

/** The colour tokens of a placeholder: its letter, and the start and end of its gradient. */
export const getPlaceholderColors = (watermark: number) => {
  const tokens = tokensOf(watermark)
  return (tokens.every(isReColor) ? tokens : tokensOf(0)) as [ReColor, ReColor, ReColor]
}
