import { useRef } from "react"
import type { FlatList, View } from "react-native"
import { useSharedValue } from "react-native-reanimated"
import { observer } from "mobx-react-lite"
import { useRoute } from "@react-navigation/native"
import { Box, ModalHost, Screen } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import {
  ActivitiesSection,
  ActivityDetail,
  CoverImageScroller,
  useScreenActivity,
} from "@/modules/ModulesIndex"
import { ActivityDetailScreenActions } from "./ActivityDetailScreenActions"
import { getTicketTooltipHost } from "./getTicketTooltipHost"
import { GoToTicketsTooltip } from "./GoToTicketsTooltip"

export const ActivityDetailScreenContent = observer(() => {
  const activity = useScreenActivity()
  const { key, title, coverImage, departmentName, departmentKey, statusBadge } = activity
  const { account } = useStores().accountService
  const { key: routeKey } = useRoute()

  const titleRef = useRef<View>(null)
  const subtitleRef = useRef<View>(null)
  const scrollRef = useRef<FlatList>(null)
  const pastThreshold = useSharedValue(false)

  return (
    <>
      <Screen>
        <CoverImageScroller
          ref={scrollRef}
          coverImg={coverImage.get("xl")}
          title={title}
          titleRef={titleRef}
          subtitle={departmentName}
          subtitleRef={subtitleRef}
          ActionsComponent={ActivityDetailScreenActions}
          badges={statusBadge ?? undefined}
          pastThreshold={pastThreshold}
          extendsToBottomEdge
          ListFooterComponent={
            <Box padding="screenPadding">
              <ActivitiesSection activityKey={key} departmentKey={departmentKey} />
            </Box>
          }
        >
          <ActivityDetail
            activity={activity}
            titleRef={titleRef}
            subtitleRef={subtitleRef}
            paddingBottom="contentMarginMd"
          />
        </CoverImageScroller>
        {account?.config.showActivityGoToTicketsTooltip && (
          <GoToTicketsTooltip showTip={pastThreshold} scrollRef={scrollRef} />
        )}
      </Screen>
      <ModalHost name={getTicketTooltipHost(routeKey)} />
    </>
  )
})
ActivityDetailScreenContent.displayName = "ActivityDetailScreenContent"
