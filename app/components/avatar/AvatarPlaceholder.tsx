/*
 * Draws one capital letter on a gradient in place of a picture. The watermark picks the three
 * colours, and the letter's size follows the avatar's. `Avatar` gives it the inner size, and the
 * round shape comes from the avatar's clipping, as the gradient itself just fills its parent.
 */
import { memo } from "react"
import { StyleSheet } from "react-native"
import { LinearGradient } from "expo-linear-gradient"
import { Text } from "@/components/text/Text"
import { useTheme } from "@/theme/ThemeIndex"
import type { AvatarFallback } from "./AvatarFallback"
import { DEFAULT_AVATAR_SIZE } from "./avatarLayout"
import { getPlaceholderColors } from "./getPlaceholderColors"

const FONT_SIZE = 24
const LINE_HEIGHT = 1.2

const placeholderGradient = {
  start: { x: 0.21, y: 0.09 },
  end: { x: 0.84, y: 0.88 },
  locations: [0, 1],
} as const

type AvatarPlaceholderProps = { fallback: AvatarFallback; size: number }

/**
 * Compares what the fallback holds, since a fresh object with the same text and watermark would
 * fail memo's own check and draw again.
 */
const isSame = (previous: AvatarPlaceholderProps, next: AvatarPlaceholderProps) =>
  previous.size === next.size &&
  previous.fallback.text === next.fallback.text &&
  previous.fallback.watermark === next.fallback.watermark

export const AvatarPlaceholder = memo(({ fallback, size }: AvatarPlaceholderProps) => {
  const { colors } = useTheme()
  const [letterColor, startColor, endColor] = getPlaceholderColors(fallback.watermark)
  // Twice the default diameter gives a letter of 48.
  const fontSize = (FONT_SIZE * size) / DEFAULT_AVATAR_SIZE
  // Destructuring a string takes a whole code point, so a surrogate pair is not split; an empty
  // text gives an empty letter.
  const [letter = ""] = fallback.text

  return (
    <LinearGradient
      {...placeholderGradient}
      aria-hidden
      colors={[colors[startColor], colors[endColor]]}
      style={styles.placeholderContainer}
    >
      <Text
        text={letter.toUpperCase()}
        variant="bodyMdBold"
        color={letterColor}
        fontSize={fontSize}
        lineHeight={LINE_HEIGHT * fontSize}
        letterSpacing={0}
        textAlign="center"
        allowFontScaling={false}
      />
    </LinearGradient>
  )
}, isSame)
AvatarPlaceholder.displayName = "AvatarPlaceholder"

const styles = StyleSheet.create({
  placeholderContainer: { width: "100%", height: "100%", alignItems: "center", justifyContent: "center" },
})
