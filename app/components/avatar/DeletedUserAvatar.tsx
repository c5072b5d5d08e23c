/*
 * Draws a ghost on a round gradient, hidden from screen readers. `size` sets the disc alone, so 32
 * gives a radius of 16 while the ghost stays at a font size of 20.
 */
import { memo } from "react"
import { LinearGradient } from "expo-linear-gradient"
import { Text } from "@/components/text/Text"
import { borderGradient } from "@/theme/ThemeIndex"

const GHOST = "👻"

/** Stands in for whoever has deleted their account. */
export const DeletedUserAvatar = memo(({ size = 32 }: { size?: number }) => (
  <LinearGradient
    aria-hidden
    {...borderGradient}
    style={{
      width: size,
      height: size,
      borderRadius: size / 2,
      alignItems: "center",
      justifyContent: "center",
    }}
  >
    <Text text={GHOST} fontFamily="System" fontSize={20} lineHeight={26} allowFontScaling={false} />
  </LinearGradient>
))
DeletedUserAvatar.displayName = "DeletedUserAvatar"
