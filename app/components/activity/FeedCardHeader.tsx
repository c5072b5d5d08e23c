/*
 * Draws a row with the host's logo, name and time of publishing, and the menu button at its end.
 * The host part and the menu button are siblings, so opening the menu doesn't also lead to the
 * host's page. The row itself takes no presses, and those between the two go to what lies beneath.
 */
import { observer } from "mobx-react-lite"
import { Avatar } from "@/components/avatar/Avatar"
import { Box } from "@/components/box/Box"
import { Pressable } from "@/components/pressable/Pressable"
import { Text } from "@/components/text/Text"
import { translate } from "@/i18n/I18nIndex"
import type { Activity } from "@/models/activity/ActivityModel"
import { SMALL_LOGO_DIAMETER } from "@/theme/ThemeIndex"
import { usePush } from "@/utils/navigation/usePush"
import { ActivityCardActionMenuButton } from "./ActivityCardActionMenuButton"
import { FEED_CARD_HEADER_HEIGHT } from "./activityCardLayout"

/** Who published the activity, and when. Leads to them. */
export const FeedCardHeader = observer(({ activity }: { activity: Activity }) => {
  const push = usePush()
  // The key serves both the link to the department and the recycling of the avatar, so a reused
  // row doesn't keep showing another host's logo.
  const { key, name, logo, avatarFallback } = activity.slimHost
  // Comes without the host's name, which is drawn before it in bold as a text of its own. Both lie
  // in one outer text, so they wrap together over at most two lines.
  const published = translate("home-feed-screen.card-title.event.published", { mockHostName: "" })

  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap="relatedContentMargin"
      minHeight={FEED_CARD_HEADER_HEIGHT}
      pointerEvents="box-none"
    >
      <Pressable
        flex={1}
        flexDirection="row"
        alignItems="center"
        gap="relatedContentMargin"
        onPress={() => push("departmentDetail", { departmentKey: key })}
      >
        <Avatar
          size={SMALL_LOGO_DIAMETER}
          source={logo?.get("sm")}
          fallback={avatarFallback}
          recyclingKey={key}
        />
        <Text variant="bodySm" lineHeight={16.9} numberOfLines={2} flex={1}>
          <Text variant="bodySmBold" lineHeight={16.9} text={`${name} `} />
          {`${published} · ${activity.timeSinceLabel}`}
        </Text>
      </Pressable>
      <ActivityCardActionMenuButton activity={activity} />
    </Box>
  )
})
