/*
 * Draws one row of the membership history, with an icon, the period's label and its status badge.
 * It calls no hooks and takes a period and an index, so it can be handed straight to map.
 */
import { Box, Icon, Status, Text, TimelineEllipse } from "@/components/ComponentsIndex"
import { ICON_SIZE } from "@/components/list-item/ListItem"
import type { UserMembershipPeriod } from "@/models/membership/UserMembershipPeriodModel"
import { getUserPeriodStatusSpecs } from "./getUserPeriodStatusSpecs"

/** Beneath the middle of the icon. */
const ellipsisMargin = { marginLeft: ICON_SIZE / 2 - 2 }

/**
 * The key sits on the outermost box, as map needs it there. The dots belong to the row below them,
 * so three periods get two sets and the first row has none.
 */
export const renderUserMembershipPeriodItem = (period: UserMembershipPeriod, index: number) => (
  <Box key={period.key}>
    {index > 0 && <TimelineEllipse marginTop="relatedContentMargin" style={ellipsisMargin} />}
    <Box flexDirection="row" alignItems="center" gap="relatedContentMarginLg">
      <Icon name="identification" size={ICON_SIZE} />
      <Box flex={1}>
        <Text
          tx="membership-detail.membership-history-section.period-name-placeholder"
          variant="bodyMd"
          numberOfLines={1}
        />
        <Text text={period.periodLabel} variant="bodySm" color="textSecondary" />
      </Box>
      <Status {...getUserPeriodStatusSpecs(period)} />
    </Box>
  </Box>
)
