/*
 * Turns a name into the picture of a social network or into one character of an icon font, as
 * `isSocialType` decides. The character comes from `glyphMap` and its colour from the theme.
 */
import { memo } from "react"
import { Text as NativeText, type TextProps as NativeTextProps } from "react-native"
import {
  createRestyleComponent,
  spacing,
  type SpacingProps,
  spacingShorthand,
  type SpacingShorthandProps,
} from "@shopify/restyle"
import { SocialIcon } from "@/components/social-icon/SocialIcon"
import { isSocialType, type SocialType } from "@/models/value/socialType"
import { type ReColor, type Theme, useTheme } from "@/theme/ThemeIndex"
import { glyphMap, type GlyphName } from "./glyphMap"

export const DEFAULT_ICON_SIZE = 24

export type IconName = GlyphName | SocialType

type ThemeProps = SpacingProps<Theme> & SpacingShorthandProps<Theme>

const Glyph = createRestyleComponent<ThemeProps & NativeTextProps, Theme>(
  [spacing, spacingShorthand],
  NativeText,
)

export type IconProps = ThemeProps &
  Omit<NativeTextProps, "children"> & { name: IconName; size?: number; color?: ReColor; solid?: boolean }

/** A glyph of the icon fonts, or the picture of a social network. Whatever holds it names it to screen readers. */
export const Icon = memo(
  ({ name, size = DEFAULT_ICON_SIZE, color = "icon", solid = false, style, ...rest }: IconProps) => {
    const { colors } = useTheme()
    // Just the name and size are passed on here: colour, `solid`, spacing and `style` have no
    // effect on a social icon.
    if (isSocialType(name)) return <SocialIcon name={name} size={size} />

    const glyphStyle = {
      fontFamily: solid ? "icomoon-solid" : "icomoon-outline",
      fontSize: size,
      lineHeight: size,
      color: colors[color],
    }
    // Font scaling is off so that the glyph keeps the given `size` whatever text size the user has
    // set. `style` comes last and can override the glyph's own.
    return (
      <Glyph aria-hidden allowFontScaling={false} selectable={false} {...rest} style={[glyphStyle, style]}>
        {String.fromCodePoint(glyphMap[name])}
      </Glyph>
    )
  },
)
// The arrow function inside `memo` has no name of its own to show in developer tools.
Icon.displayName = "Icon"
