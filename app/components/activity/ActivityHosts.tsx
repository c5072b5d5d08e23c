/*
 * Fills the shared hosts row with the logos of all hosts, the department's name and the number of
 * hosts besides it. An activity with 4 hosts counts 3 more; with a single host the count is 0 and
 * no hint is drawn.
 */
import { observer } from "mobx-react-lite"
import type { PressableProps } from "@/components/pressable/Pressable"
import type { Activity } from "@/models/activity/ActivityModel"
import { SMALL_LOGO_DIAMETER } from "@/theme/ThemeIndex"
import { HostsRow } from "./HostsRow"

export type ActivityHostsProps = Omit<PressableProps, "children"> & { activity: Activity }

const textStyle = { lineHeight: 16.25 }

/** The main host by name, and how many others there are. */
export const ActivityHosts = observer(({ activity, ...rest }: ActivityHostsProps) => (
  <HostsRow
    avatars={activity.avatarGroup}
    avatarSize={SMALL_LOGO_DIAMETER}
    text={activity.departmentName}
    textStyle={textStyle}
    moreCount={activity.hostCount - 1}
    moreColor="textSecondary"
    {...rest}
  />
))
