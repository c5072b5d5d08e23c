/*
 * Joins Reanimated's text with the theme's text props and the app's translated content.
 */
import { type ComponentProps, forwardRef } from "react"
import type { TextProps as NativeTextProps } from "react-native"
import { createText } from "@shopify/restyle"
import Animated, { type AnimatedProps } from "react-native-reanimated"
import { translate } from "@/i18n/I18nIndex"
import type { Theme } from "@/theme/ThemeIndex"
import type { TextContent } from "./textContent"

/**
 * Created once, at module level: a component made during rendering would be a new type each time
 * and lose its animation state.
 */
const ThemedText = createText<Theme, AnimatedProps<NativeTextProps>>(Animated.Text)

/**
 * `forwardRef` adds the ref itself, so it is left out here. `flex` goes last into the style and so
 * wins over one in `style`; 0 counts too, as only undefined is passed over.
 */
export type AnimatedTextProps = Omit<ComponentProps<typeof ThemedText>, "ref"> &
  TextContent & { flex?: number }

/** A `Text` that takes animated styles. An empty translation or text gives way to the children. */
export const AnimatedText = forwardRef<unknown, AnimatedTextProps>(
  ({ tx, txOptions, text, children, flex, style, ...rest }, ref) => (
    <ThemedText
      ref={ref}
      {...rest}
      style={[{ includeFontPadding: false }, style, flex !== undefined && { flex }]}
    >
      {(tx && translate(tx, txOptions)) || text || children}
    </ThemedText>
  ),
)
AnimatedText.displayName = "AnimatedText"
