/*
 * Lays out an activity's page: title and hosts, then rows for price, time, place, contact, links
 * and questions, then the description. The activity comes as a prop, but `DateAndTimeItem` and
 * `BuyButton` read it from the context, so this has to stand inside `ActivityDetailScreenProvider`
 * with the same activity. The rows that need `details` wait until these are there, while the
 * others show at once.
 */
import type { Ref } from "react"
import type { View } from "react-native"
import { observer } from "mobx-react-lite"
import { ActivityHosts, Body, Box, DetailGroup, ListItem, Text } from "@/components/ComponentsIndex"
import type { BoxProps } from "@/components/box/Box"
import type { Activity } from "@/models/ModelsIndex"
import { usePush } from "@/utils/navigation/usePush"
import { MissingDetails } from "@/modules/details/MissingDetails"
import { AddressItem } from "./AddressItem"
import { BuyButton } from "./BuyButton"
import { ContactItem } from "./ContactItem"
import { DateAndTimeItem } from "./DateAndTimeItem"
import { LinksItem } from "./LinksItem"

export type ActivityDetailProps = Omit<BoxProps, "children"> & {
  activity: Activity
  /** The title and the hosts, for the header that shows them once these have scrolled away. */
  titleRef?: Ref<View>
  subtitleRef?: Ref<View>
  /** Loads the details again. There once they have failed to come. */
  retry?: () => void
}

/** What a student needs to know before going. */
export const ActivityDetail = observer(
  ({ activity, titleRef, subtitleRef, retry, ...rest }: ActivityDetailProps) => {
    const push = usePush()
    const { title, hosts, departmentKey, priceLabel, description, details } = activity

    // Several hosts lead to a list of them: hosts with the keys `a` and `b` push `departments`
    // with both. A single host, or none, leads to the page of `departmentKey`.
    const openHosts = () =>
      hosts.length > 1
        ? push("departments", { departmentKeys: hosts.map(({ key }) => key) })
        : push("departmentDetail", { departmentKey })

    // `rest` comes after the paddings and the gap, so a caller can replace them.
    // `collapsable={false}` keeps the two boxes as native views on Android, where a view that only
    // does layout may be flattened away and leave the refs nothing to measure. An empty price
    // label leaves out the row for buying, and an empty location label the one for the address.
    return (
      <Box paddingTop="containerPaddingXl" paddingHorizontal="screenPadding" gap="contentMarginMd" {...rest}>
        <Box gap="relatedContentMargin">
          <Box ref={titleRef} collapsable={false}>
            <Text role="heading" text={title} variant="bodyLgBold" />
          </Box>
          <Box ref={subtitleRef} collapsable={false}>
            <ActivityHosts activity={activity} onPress={openHosts} />
          </Box>
        </Box>
        <DetailGroup gap="contentMarginSm">
          {priceLabel !== "" && (
            <ListItem
              icon="ticket"
              titleTx="activity-detail.go-to-checkout:button-text"
              subtitle={priceLabel}
              RightItem={<BuyButton />}
            />
          )}
          <DateAndTimeItem />
          {!details && retry && <MissingDetails retry={retry} />}
          {details && details.location.label !== "" && <AddressItem location={details.location} />}
          {details && <ContactItem contactDetails={details.contactDetails} />}
          {details?.links && <LinksItem links={details.links} />}
          {details?.questionsActivated && (
            <ListItem
              icon="question-mark-circle"
              titleTx="questions.section-title"
              subtitleTx="questions.show-question-form:button-text"
              onSubtitlePress={() => push("faq", { activityKey: activity.key })}
            />
          )}
        </DetailGroup>
        <DetailGroup titleTx="activity-detail.about-section.title" paddingTop="containerPaddingSm">
          <Body text={description} lineHeight={20.8} numberOfLines={3} />
        </DetailGroup>
      </Box>
    )
  },
)
