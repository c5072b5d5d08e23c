/*
 * Draws a bar with a round logo and a title over the top edge of its parent, letting touches
 * through to what lies beneath, while the caller's two animated styles decide how it appears.
 */
import { StyleSheet, type ViewStyle } from "react-native"
import type { AnimatedStyle } from "react-native-reanimated"
import { AnimatedBox, Box, Image, Separator, Text } from "@/components/ComponentsIndex"
import type { ImageSource } from "@/models/value/ImageSourceModel"
import {
  HEADER_HEIGHT,
  MODAL_HEADER_HEIGHT_WITH_PADDING,
  spacing,
  TITLE_LINE_HEIGHT,
} from "@/theme/ThemeIndex"

export const HEADER_TEXT_X = spacing.ml

/**
 * Box, image and corner radius all follow from this size: a radius of 28 / 2 = 14 makes the logo a
 * circle.
 */
const LOGO_SIZE = 28

type SheetTitleBarProps = {
  logo: ImageSource
  title: string
  /**
   * Replaces only the font size of the text variant. The line height stays at TITLE_LINE_HEIGHT,
   * and the row cuts off what exceeds HEADER_HEIGHT, so two lines have to fit at any size given
   * here.
   */
  titleSize?: number
  /**
   * Acts on the whole bar, with its background and separator, and comes after the fixed position,
   * which it can therefore override.
   */
  barStyle: AnimatedStyle<ViewStyle>
  /**
   * Acts on the logo and title alone, so they can move or fade apart from the background.
   */
  titleStyle: AnimatedStyle<ViewStyle>
}

/** What a sheet is about, at its top once the cover has scrolled away. */
export const SheetTitleBar = ({ logo, title, titleSize, barStyle, titleStyle }: SheetTitleBarProps) => (
  <AnimatedBox
    testID="sheet-title-bar"
    pointerEvents="none"
    height={MODAL_HEADER_HEIGHT_WITH_PADDING}
    justifyContent="flex-end"
    backgroundColor="background"
    style={[styles.bar, barStyle]}
  >
    <AnimatedBox
      testID="sheet-title"
      height={HEADER_HEIGHT}
      flexDirection="row"
      alignItems="center"
      overflow="hidden"
      style={[styles.row, titleStyle]}
    >
      <Box
        width={LOGO_SIZE}
        height={LOGO_SIZE}
        marginRight="ms"
        overflow="hidden"
        backgroundColor="background"
        borderColor="avatarBorder"
        style={styles.logo}
      >
        <Image source={logo.get("md")} width={LOGO_SIZE} height={LOGO_SIZE} />
      </Box>
      <Text
        variant="bodyLgBold"
        color="textPrimary"
        numberOfLines={2}
        flex={1}
        marginRight="ms"
        text={title}
        style={[styles.title, titleSize !== undefined && { fontSize: titleSize }]}
      />
    </AnimatedBox>
    <Separator />
  </AnimatedBox>
)

const styles = StyleSheet.create({
  bar: { position: "absolute", top: 0, left: 0, right: 0 },
  row: { paddingLeft: HEADER_TEXT_X },
  logo: { borderRadius: LOGO_SIZE / 2, borderWidth: StyleSheet.hairlineWidth },
  title: { lineHeight: TITLE_LINE_HEIGHT },
})
