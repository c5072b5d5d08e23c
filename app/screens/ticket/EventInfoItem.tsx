/*
 * Lays out one row of fixed height with an icon, a single line of text and optional children at
 * the end. The icon sits in a column as wide as a small logo, so texts line up whether their icon
 * is 20 or 21 in size.
 */
import type { PropsWithChildren } from "react"
import { Box, Icon, Text } from "@/components/ComponentsIndex"
import type { IconProps } from "@/components/icon/Icon"
import type { TextProps } from "@/components/text/Text"
import { ACTIVITY_INFO_ITEM_HEIGHT, MAX_EVENT_INFO_TEXT_SCALE } from "@/modules/ticket/ticketLayout"
import { SMALL_LOGO_DIAMETER } from "@/theme/ThemeIndex"

/**
 * Caps how far the system's font size can enlarge the text, as the row's height doesn't grow with
 * it.
 */
export const eventInfoLine = { numberOfLines: 1, maxFontSizeMultiplier: MAX_EVENT_INFO_TEXT_SCALE }

type EventInfoItemProps = PropsWithChildren<
  Pick<IconProps, "name" | "size" | "color"> & Pick<TextProps, "role" | "text" | "tx">
>

/** A line about the event, with room for a button at its end. */
export const EventInfoItem = ({ name, size, color, children, ...text }: EventInfoItemProps) => (
  <Box flexDirection="row" alignItems="center" height={ACTIVITY_INFO_ITEM_HEIGHT} gap="relatedContentMargin">
    <Box width={SMALL_LOGO_DIAMETER} alignItems="center">
      <Icon {...{ name, size, color }} />
    </Box>
    <Text {...text} {...eventInfoLine} flex={1} />
    {children}
  </Box>
)
