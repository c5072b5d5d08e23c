/*
 * Draws a title and the profile picture at the two ends of a bar of fixed height. With a chin the
 * bar takes its other height and loses its bottom border. The row does not centre its children
 * vertically: the title gets a top margin that lines it up with the picture, and it may shrink
 * when space is short.
 */
import type { StyleProp, TextStyle, ViewStyle } from "react-native"
import { DEFAULT_PROFILE_PIC_SIZE } from "@/components/avatar/avatarLayout"
import { Box } from "@/components/box/Box"
import { Text } from "@/components/text/Text"
import { translate, type TxKeyPath } from "@/i18n/I18nIndex"
import {
  DISPLAY_XXS_LINE_HEIGHT,
  HEADER_HEIGHT_WITH_PADDING,
  HEADER_TOP_PADDING,
  HEADER_WITH_CHIN_HEIGHT_WITH_PADDING,
  SEPARATOR_WIDTH,
} from "@/theme/ThemeIndex"
import { HeaderProfilePicture } from "./HeaderProfilePicture"

export type HeaderProps = {
  headerText?: string
  /**
   * Translated when `headerText` is missing or empty.
   */
  headerTx?: TxKeyPath
  hasChin?: boolean
  /**
   * Merged after the built-in top padding, so a `paddingTop` here replaces it.
   */
  style?: StyleProp<ViewStyle>
  /**
   * A `marginTop` here replaces the margin that lines the title up with the picture.
   */
  titleStyle?: StyleProp<TextStyle>
}

/** Centres the title's line against the picture. */
const TITLE_MARGIN = (DEFAULT_PROFILE_PIC_SIZE - DISPLAY_XXS_LINE_HEIGHT) / 2

/** Heads the root screen of a tab. */
export const Header = ({ headerText, headerTx, hasChin = false, style, titleStyle }: HeaderProps) => (
  <Box
    flexDirection="row"
    justifyContent="space-between"
    height={hasChin ? HEADER_WITH_CHIN_HEIGHT_WITH_PADDING : HEADER_HEIGHT_WITH_PADDING}
    paddingHorizontal="screenPadding"
    backgroundColor="background"
    zIndex="sunflower"
    borderBottomWidth={hasChin ? 0 : SEPARATOR_WIDTH}
    borderBottomColor="separator"
    style={[{ paddingTop: HEADER_TOP_PADDING }, style]}
  >
    <Text
      role="heading"
      text={headerText || (headerTx && translate(headerTx))}
      variant="displayXxs"
      color="accentPrimary"
      textTransform="uppercase"
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={0.85}
      maxFontSizeMultiplier={1.5}
      flexShrink={1}
      style={[{ marginTop: TITLE_MARGIN }, titleStyle]}
    />
    <HeaderProfilePicture />
  </Box>
)
