/*
 * Fills the shared hosts row with the cohosts' logos, the first one's name and the number of
 * others. With three cohosts, one is named and 2 are counted; with one, the count is 0 and the row
 * leaves the hint out.
 */
import { observer } from "mobx-react-lite"
import { translate } from "@/i18n/I18nIndex"
import { COHOSTS_FONT_SIZE, COHOSTS_LINE_HEIGHT, COHOSTS_LOGO_SIZE } from "./activityCardLayout"
import type { ActivityHostsProps } from "./ActivityHosts"
import { HostsRow } from "./HostsRow"

const textStyle = { fontSize: COHOSTS_FONT_SIZE, lineHeight: COHOSTS_LINE_HEIGHT }

/** Who hosts the activity besides the main host. */
export const ActivityCohosts = observer(({ activity, ...rest }: ActivityHostsProps) => (
  <HostsRow
    avatars={activity.cohostAvatarGroup}
    avatarSize={COHOSTS_LOGO_SIZE}
    text={translate("activity.cohosted-with-label", { hostName: activity.slimCohosts?.[0]?.name ?? "" })}
    textStyle={textStyle}
    moreCount={activity.cohostCount - 1}
    moreColor="textPrimary"
    {...rest}
  />
))
