export { borderGradient } from "./borderGradient"
export { borderRadii } from "./borderRadii"
export { breakpoints } from "./breakpoints"
export { colors, isReColor, type ReColor } from "./colors"
export * from "./easings"
export * from "./layout"
export * from "./sharedStyles"
export { spacing } from "./spacing"
export { theme, ThemeProvider, useTheme, type Theme } from "./theme"
export { timings } from "./timings"
export {
  BODY_LG_BOLD_TEMP_LINE_HEIGHT,
  BODY_MD_LINE_HEIGHT,
  BODY_SM_FONT_SIZE,
  BODY_SM_LINE_HEIGHT,
  DISPLAY_XXS_LINE_HEIGHT,
  type TextVariant,
} from "./typography"
