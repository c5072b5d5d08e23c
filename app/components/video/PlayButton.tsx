/*
 * Draws a round play button whose icon, offset and corner radius all scale with its size.
 */
import { Icon } from "@/components/icon/Icon"
import { Pressable, type PressableProps } from "@/components/pressable/Pressable"
import { translate } from "@/i18n/I18nIndex"

/**
 * At the default size of 56 the icon measures 24 and moves 2 to the right.
 */
const GLYPH = 3 / 7
/** A triangle in the middle looks as if it stood too far left. */
const SHIFT = 1 / 28

/**
 * A caller's style replaces the one with the radius, so it has to bring its own.
 */
export const PlayButton = ({ size = 56, ...rest }: PressableProps & { size?: number }) => (
  <Pressable
    aria-label={translate("accessibility.play")}
    alignItems="center"
    justifyContent="center"
    width={size}
    height={size}
    backgroundColor="background"
    style={{ borderRadius: size / 2 }}
    {...rest}
  >
    <Icon
      name="play"
      solid
      size={size * GLYPH}
      color="videoPlayerPlayIcon"
      style={{ transform: [{ translateX: size * SHIFT }] }}
    />
  </Pressable>
)
