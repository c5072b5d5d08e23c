/**
 * Builds the theme's text variants by spreading a font face and a size into each, so that a size
 * can serve several faces. What comes later in a variant wins, which is how the `Temp` ones
 * replace their size's line height. The constants at the end are for code that adds up heights,
 * and are typed by hand rather than read from the variants.
 */
const body = { fontFamily: "RobotoFlex-Body" }
const bodyBold = { fontFamily: "RobotoFlex-BodyBold" }
const bodyItalic = { fontFamily: "RobotoFlex-BodyItalic" }
const display = { fontFamily: "RobotoFlex-Display" }
const button = { fontFamily: "RobotoFlex-Button" }

/**
 * `as const` keeps the literal type that text styles ask for; a plain string wouldn't fit. Only
 * Android heeds this property.
 */
const centred = { textAlignVertical: "center" } as const

const displaySm = { fontSize: 39, lineHeight: 50.7, letterSpacing: 2.73 }
const displayXs = { fontSize: 31, lineHeight: 40.3, letterSpacing: 2.17 }
const displayXxs = { fontSize: 22, lineHeight: 30, letterSpacing: 1.75 }

/**
 * Title lines are 1.3 times the font size and letter spacing is a hundredth of it: 25 gives 32.5
 * and 0.25.
 */
const titleLg = { fontSize: 31, lineHeight: 40.3, letterSpacing: 0.31 }
const titleMd = { fontSize: 25, lineHeight: 32.5, letterSpacing: 0.25 }
const titleSm = { fontSize: 20, lineHeight: 26, letterSpacing: 0.2 }
const titleXs = { fontSize: 16, lineHeight: 20.8, letterSpacing: 0.16 }

/**
 * Body lines are looser, at 1.6 times the font size: 13 gives 20.8.
 */
const lg = { fontSize: 20, lineHeight: 32, letterSpacing: 0.2 }
const md = { fontSize: 16, lineHeight: 25.6, letterSpacing: 0.16 }
const sm = { fontSize: 13, lineHeight: 20.8, letterSpacing: 0.13 }
const xs = { fontSize: 10, lineHeight: 16, letterSpacing: 0.1 }

/**
 * An own `lineHeight` must follow the spreads, or the size's would win. The `Temp` variants use
 * 1.2 times the font size: 16 gives 19.2 instead of 25.6.
 */
export const textVariants = {
  defaults: { ...body, ...md, color: "textPrimary" },

  displaySm: { ...display, ...displaySm },
  displayXs: { ...display, ...displayXs },
  displayXxs: { ...display, ...displayXxs },

  titleLg: { ...bodyBold, ...titleLg },
  titleMd: { ...bodyBold, ...titleMd },
  titleSm: { ...bodyBold, ...titleSm },
  titleXs: { ...bodyBold, ...titleXs },

  bodyLg: { ...body, ...lg },
  bodyLgBold: { ...bodyBold, ...lg },
  bodyLgBoldTemp: { ...bodyBold, ...lg, ...centred, lineHeight: 24 },
  bodyLgItalic: { ...bodyItalic, ...lg },

  bodyMd: { ...body, ...md },
  bodyMdTemp: { ...body, ...md, ...centred, lineHeight: 19.2 },
  bodyMdBold: { ...bodyBold, ...md },
  bodyMdBoldTemp: { ...bodyBold, ...md, ...centred, lineHeight: 19.2 },
  bodyMdItalic: { ...bodyItalic, ...md },

  bodySm: { ...body, ...sm },
  bodySmTemp: { ...body, ...sm, ...centred, lineHeight: 15.6 },
  bodySmBold: { ...bodyBold, ...sm },
  bodySmBoldTemp: { ...bodyBold, ...sm, ...centred, lineHeight: 15.6 },
  bodySmItalic: { ...bodyItalic, ...sm },

  bodyXs: { ...body, ...xs },
  bodyXsTemp: { ...body, ...xs, ...centred, lineHeight: 12 },
  bodyXsBold: { ...bodyBold, ...xs },

  buttonMd: { ...button, ...md, ...centred, lineHeight: 21, height: 25.6, color: "textPrimary" },
  buttonSm: { ...button, ...sm, lineHeight: 15.6 },
}

/**
 * Takes in `defaults` too, as it is a key like the others.
 */
export type TextVariant = keyof typeof textVariants

// For heights that are summed up in code.
export const DISPLAY_XXS_LINE_HEIGHT = 32.5
/**
 * Repeats the 24 of `bodyLgBoldTemp`, so the two must change together.
 */
export const BODY_LG_BOLD_TEMP_LINE_HEIGHT = 24
export const BODY_MD_LINE_HEIGHT = 25.6
export const BODY_SM_FONT_SIZE = 13
export const BODY_SM_LINE_HEIGHT = 20.8
export const BODY_XS_LINE_HEIGHT = 16
/**
 * 24, as in `bodyLgBoldTemp`, and not the line height of a `title` variant.
 */
export const TITLE_LINE_HEIGHT = BODY_LG_BOLD_TEMP_LINE_HEIGHT
