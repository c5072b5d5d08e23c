/*
 * Explains a rejected application from the route's parameters alone, without a request, so it can
 * render whole at once. Above the reason stands a row with the membership's logo and name, which
 * leads to the membership's page; the reason itself can be long and is cut until expanded.
 */
import { ScrollView, StyleSheet } from "react-native"
import {
  Avatar,
  DetailHeader,
  ExpandableText,
  Highlight,
  Pressable,
  Screen,
  Text,
} from "@/components/ComponentsIndex"
import { useTabBarContext } from "@/hooks/HooksIndex"
import { SMALL_LOGO_RADIUS, spacing } from "@/theme/ThemeIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { usePush } from "@/utils/navigation/usePush"

/**
 * Longer reasons start out shortened to this many lines.
 */
const MAX_REASON_LINES = 21

type RejectedScreenProps = { route: { params: AnyParamList["membershipApplicationRejected"] } }

/** Why an application was rejected. Its notification tells all that is shown. */
export const MembershipApplicationRejectedScreen = ({ route }: RejectedScreenProps) => {
  // The key is needed just for the link to the membership. The logo may be missing, and the name
  // then takes the whole row.
  const { membershipTypeKey, membershipLogoUrl, membershipName, rejectReason } = route.params
  const push = usePush()
  // Known at render time, so the bottom padding is added beside the static styles. It lets the end
  // of the reason scroll clear of the tab bar.
  const { tabBarCompensation } = useTabBarContext()
  return (
    <Screen>
      <DetailHeader headerTx="notification-detail.header-text" />
      <ScrollView
        contentContainerStyle={[
          styles.content,
          { paddingBottom: spacing.scrollPaddingVertical + tabBarCompensation },
        ]}
      >
        <Pressable
          flexDirection="row"
          alignItems="center"
          gap="relatedContentMargin"
          hitSlop={6}
          onPress={() => push("membershipDetail", { membershipTypeKey })}
        >
          {membershipLogoUrl && <Avatar source={membershipLogoUrl} size={2 * SMALL_LOGO_RADIUS} />}
          <Text text={membershipName} variant="bodyMdBold" numberOfLines={2} flex={1} />
        </Pressable>
        <Highlight
          tx="notifications.type.membership-application-rejected-with-reason"
          txOptions={{ membershipName }}
          highlightProps={{ variant: "bodyMdBold" }}
        />
        <ExpandableText variant="bodyMdItalic" numberOfLines={MAX_REASON_LINES}>
          {rejectReason}
        </ExpandableText>
      </ScrollView>
    </Screen>
  )
}

/**
 * Holds the padding that doesn't depend on the tab bar; the bottom is left to the screen.
 */
const styles = StyleSheet.create({
  content: {
    gap: spacing.contentMarginSm,
    paddingHorizontal: spacing.screenPadding,
    paddingTop: spacing.scrollPaddingVertical,
  },
})
