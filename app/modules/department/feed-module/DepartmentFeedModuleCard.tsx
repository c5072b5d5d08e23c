/*
 * Draws one department as a carousel card that opens its page and lets the student follow it. The
 * card's label carries the name for screen readers, so the picture and texts within are hidden
 * from them. Those texts also let touches through to the card, while the follow button below takes
 * its own.
 */
import { observer } from "mobx-react-lite"
import { Avatar, Box, FollowButton, Text } from "@/components/ComponentsIndex"
import { FollowerCount } from "@/components/department/FollowerCount"
import type { CardPressableProps } from "@/components/pressable/CardPressable"
import type { Department } from "@/models/ModelsIndex"
import { FeedModuleCard } from "@/modules/feed-module/FeedModuleCard"
import { usePush } from "@/utils/navigation/usePush"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { CAROUSEL_CARD_HEIGHT, CAROUSEL_CARD_WIDTH } from "./feedModuleLayout"

const AVATAR_SIZE = 48
/**
 * Shared by the name and the description. Text that doesn't fit two lines shrinks to no less than
 * 90 percent and is then cut off. The const assertion keeps "center" a literal, as the prop's type
 * demands.
 */
const shrinking = {
  numberOfLines: 2,
  adjustsFontSizeToFit: true,
  minimumFontScale: 0.9,
  textAlign: "center",
} as const

type DepartmentFeedModuleCardProps = Omit<CardPressableProps, "aria-label" | "children"> & {
  department: Department
}

export const DepartmentFeedModuleCard = observer(
  ({ department, onPress, ...rest }: DepartmentFeedModuleCardProps) => {
    const push = usePush()
    // Taken from the surrounding providers, so a press is recorded with the place where the card
    // was shown.
    const context = useRecordContext()
    const { key, name, logo, avatarFallback, details, following, followerCount } = department

    return (
      <FeedModuleCard
        aria-label={name}
        width={CAROUSEL_CARD_WIDTH}
        minHeight={CAROUSEL_CARD_HEIGHT}
        alignItems="center"
        justifyContent="space-between"
        gap="relatedContentMargin"
        padding="containerPaddingMd"
        onPress={(event) => {
          // Recorded before the navigation starts.
          department.record({ element: "crd", action: "opn", target: "dpmt", context })
          push("departmentDetail", { departmentKey: key })
          // The caller's handler was taken out of the rest, so it is an addition to the navigation
          // and can't replace it.
          onPress?.(event)
        }}
        {...rest}
      >
        <Box alignItems="center" maxWidth="100%" gap="relatedContentMargin" aria-hidden pointerEvents="none">
          <Avatar size={AVATAR_SIZE} source={logo?.get("md")} fallback={avatarFallback} recyclingKey={key} />
          <Text variant="bodyMdBoldTemp" text={name} {...shrinking} />
          {details?.about ? <Text variant="bodySm" text={details.about} {...shrinking} /> : null}
        </Box>
        <Box alignItems="center" gap="relatedContentMargin" pointerEvents="box-none">
          <FollowButton following={following} onPress={() => void department.toggleFollowing()} />
          <FollowerCount count={followerCount} />
        </Box>
      </FeedModuleCard>
    )
  },
)
