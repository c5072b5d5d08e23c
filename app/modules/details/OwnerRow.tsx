/*
 * Draws a pressable row with an avatar, a name and a follow button. The avatar and the texts let
 * touches through to the card and are hidden from screen readers, which get the card's label
 * instead. When the row is too narrow, the button wraps to the next line and stays at the right
 * edge.
 */
import type { ReactNode, Ref } from "react"
import type { View } from "react-native"
import { Avatar, Box, Text } from "@/components/ComponentsIndex"
import type { AvatarProps } from "@/components/avatar/Avatar"
import { useRestOfRow } from "@/components/box/useRestOfRow"
import { FOLLOW_BUTTON_MIN_WIDTH } from "@/components/button/FollowButton"
import { CardPressable } from "@/components/pressable/CardPressable"

const LOGO_SIZE = 40

type OwnerRowProps = {
  name: string
  /**
   * Refers to the box around the name, which `collapsable={false}` keeps as a native view of its
   * own.
   */
  nameRef?: Ref<View>
  /** Stands under the name. */
  subtitle?: ReactNode
  avatar: Pick<AvatarProps, "source" | "fallback" | "recyclingKey">
  /**
   * Its wrapper takes no touches itself, so the button handles its own and those beside it fall to
   * the card.
   */
  followButton: ReactNode
  onPress: () => void
}

/** Who offers what the screen is about. */
export const OwnerRow = ({ name, nameRef, subtitle, avatar, followButton, onPress }: OwnerRowProps) => (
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
      <Box ref={nameRef} collapsable={false}>
        <Text variant="bodyMdBold" text={name} />
      </Box>
      {subtitle}
    </Box>
    <Box minWidth={FOLLOW_BUTTON_MIN_WIDTH} pointerEvents="box-none">
      {followButton}
    </Box>
  </CardPressable>
)
