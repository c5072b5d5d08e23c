/*
 * Lines up an avatar and a two-line text in one pressable, with the menu button beside it. The row
 * itself takes no touches, so those that miss both can reach what lies behind it.
 */
import type { ReactNode } from "react"
import { Avatar, type AvatarProps } from "@/components/avatar/Avatar"
import { Box } from "@/components/box/Box"
import { Pressable } from "@/components/pressable/Pressable"
import { Text } from "@/components/text/Text"
import { SMALL_LOGO_DIAMETER } from "@/theme/ThemeIndex"

/**
 * Room for the two lines of text at a line height of 16.9 each, so a header with a shorter text is
 * no lower than one with two lines.
 */
export const FEED_CARD_HEADER_HEIGHT = 33.8

type FeedCardHeaderProps = {
  name: string
  avatar: Pick<AvatarProps, "source" | "fallback" | "recyclingKey">
  /** What they did. */
  event: string
  age: string
  onPress: () => void
  /**
   * Stands outside the pressable, so using the menu doesn't also call onPress.
   */
  menuButton: ReactNode
}

/** Who published what a card of the home feed shows, and when. Leads to them. */
export const FeedCardHeader = ({ name, avatar, event, age, onPress, menuButton }: FeedCardHeaderProps) => (
  <Box
    flexDirection="row"
    alignItems="center"
    gap="relatedContentMargin"
    minHeight={FEED_CARD_HEADER_HEIGHT}
    pointerEvents="box-none"
  >
    <Pressable flex={1} flexDirection="row" alignItems="center" gap="relatedContentMargin" onPress={onPress}>
      <Avatar size={SMALL_LOGO_DIAMETER} {...avatar} />
      <Text variant="bodySm" lineHeight={16.9} numberOfLines={2} flex={1}>
        <Text variant="bodySmBold" lineHeight={16.9} text={`${name} `} />
        {`${event} · ${age}`}
      </Text>
    </Pressable>
    {menuButton}
  </Box>
)
