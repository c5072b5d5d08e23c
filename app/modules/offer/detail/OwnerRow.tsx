/*
 * Lays out a pressable row of avatar, name with optional subtitle, and a follow button at the end.
 * The caller supplies the button and what a press on the row does.
 */
import type { ReactNode } from "react"
import { Avatar, Box, Text } from "@/components/ComponentsIndex"
import type { AvatarProps } from "@/components/avatar/Avatar"
import { useRestOfRow } from "@/components/box/useRestOfRow"
import { FOLLOW_BUTTON_MIN_WIDTH } from "@/components/button/FollowButton"
import { CardPressable } from "@/components/pressable/CardPressable"

const LOGO_SIZE = 40

type OwnerRowProps = {
  name: string
  subtitle?: string
  /**
   * The type leaves out the size, so callers can't replace LOGO_SIZE although these props are
   * spread after it.
   */
  avatar: Pick<AvatarProps, "source" | "fallback" | "recyclingKey">
  followButton: ReactNode
  onPress: () => void
}

/**
 * The avatar and texts take no touches, so a press on them reaches the card, whose label already
 * speaks the name. With "box-none" the button's box lets touches through too, but the button
 * inside still gets its own.
 */
export const OwnerRow = ({ name, subtitle, avatar, followButton, onPress }: OwnerRowProps) => (
  <CardPressable
    aria-label={name}
    flexDirection="row"
    flexWrap="wrap"
    justifyContent="flex-end"
    alignItems="center"
    gap="relatedContentMargin"
    onPress={onPress}
  >
    <Box aria-hidden pointerEvents="none">
      <Avatar size={LOGO_SIZE} {...avatar} />
    </Box>
    <Box {...useRestOfRow(110)} aria-hidden pointerEvents="none">
      <Text variant="bodyMdBold" text={name} />
      {subtitle && <Text variant="bodySm" color="textSecondary" text={subtitle} />}
    </Box>
    <Box minWidth={FOLLOW_BUTTON_MIN_WIDTH} pointerEvents="box-none">
      {followButton}
    </Box>
  </CardPressable>
)
