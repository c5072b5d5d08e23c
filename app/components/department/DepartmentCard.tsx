/*
 * Shows a department as a pressable card that leads to its detail screen. The upper row holds its
 * logo, names and action menu, the lower one an optional badge, the follower count and the follow
 * button. As an observer it renders again when the model fields it reads change, for instance
 * after the follow button has toggled them.
 */
import type { GestureResponderEvent } from "react-native"
import { observer } from "mobx-react-lite"
import { Avatar } from "@/components/avatar/Avatar"
import { Badge, type BadgeProps } from "@/components/badge/Badge"
import { BADGE_HEIGHT } from "@/components/badge/useBadgeDimensions"
import { Box } from "@/components/box/Box"
import { FollowButton } from "@/components/button/FollowButton"
import { CardPressable, type CardPressableProps } from "@/components/pressable/CardPressable"
import { Text } from "@/components/text/Text"
import type { Department } from "@/models/department/DepartmentModel"
import { usePush } from "@/utils/navigation/usePush"
import { ActionMenuButton } from "./ActionMenuButton"
import { FollowerCount } from "./FollowerCount"

/**
 * A minimum for the card, which may grow beyond it when its content needs more room.
 */
export const DEPARTMENT_CARD_HEIGHT = 128

const AVATAR_SIZE = 52

/**
 * The label, the content and the navigation are the card's own, so callers can't pass the first
 * two, and their onPress is an addition. Other props are spread last and replace the defaults,
 * such as the minimum height.
 */
export type DepartmentCardProps = Omit<CardPressableProps, "aria-label" | "children" | "onPress"> & {
  department: Department
  badge?: BadgeProps
  /** Called once the department's screen has opened. */
  onPress?: (event: GestureResponderEvent) => void
}

/** A department in a vertical list. */
export const DepartmentCard = observer(({ department, badge, onPress, ...rest }: DepartmentCardProps) => {
  const push = usePush()
  // Without a logo the avatar gets no source and has the fallback to show. The key also tells a
  // recycled image view that it now belongs to another department.
  const { key, name, logo, avatarFallback, zyrNodeName, followerCount, following } = department

  // The names are hidden from screen readers since the card's label already says them. That part
  // takes no touches, and the rows around it use box-none, so presses reach the card everywhere
  // but on the menu and follow buttons. Without a badge the lower row aligns to its end, which
  // keeps the count and the button in place.
  return (
    <CardPressable
      aria-label={`${name}, ${zyrNodeName}`}
      minHeight={DEPARTMENT_CARD_HEIGHT}
      paddingVertical="listItemPadding"
      justifyContent="space-between"
      gap="relatedContentMarginSm"
      onPress={(event) => {
        // Navigation comes first, then the caller's handler with the same event.
        push("departmentDetail", { departmentKey: key })
        onPress?.(event)
      }}
      {...rest}
    >
      <Box flexDirection="row" gap="relatedContentMarginLg" pointerEvents="box-none">
        <Box flex={1} flexDirection="row" gap="relatedContentMarginLg" aria-hidden pointerEvents="none">
          <Avatar size={AVATAR_SIZE} source={logo?.get("md")} fallback={avatarFallback} recyclingKey={key} />
          <Box flex={1}>
            <Text variant="bodySmBold" text={name} numberOfLines={2} />
            <Text variant="bodySm" text={zyrNodeName} numberOfLines={1} />
          </Box>
        </Box>
        <ActionMenuButton department={department} />
      </Box>
      <Box
        flexDirection="row"
        alignItems="center"
        justifyContent={badge ? "space-between" : "flex-end"}
        gap="relatedContentMargin"
        pointerEvents="box-none"
      >
        {badge && (
          <Box
            flex={1}
            flexDirection="row"
            flexWrap="wrap"
            maxHeight={BADGE_HEIGHT}
            overflow="hidden"
            pointerEvents="none"
          >
            <Badge {...badge} />
          </Box>
        )}
        <Box flexDirection="row" alignItems="center" gap="relatedContentMarginLg" pointerEvents="box-none">
          <FollowerCount count={followerCount} />
          <FollowButton following={following} onPress={() => void department.toggleFollowing()} />
        </Box>
      </Box>
    </CardPressable>
  )
})
