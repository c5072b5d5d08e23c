import type { GestureResponderEvent } from "react-native"
import type { TextProps } from "@/components/text/Text"
import type { ReColor } from "@/theme/ThemeIndex"
import type { LinkProps } from "./Link"

/** What a text of a row may be told, be it a link or not. */
export type ListItemTextProps = Pick<TextProps, "variant"> & {
  numberOfLines?: number
  color?: ReColor
  onPress?: (event: GestureResponderEvent) => void
}

export type ListItemLinkProps = { onRedirect?: LinkProps["onRedirect"]; onRedirectSuccess?: () => void }

export const LINK_HIT_SLOP = 8
