import { observer } from "mobx-react-lite"
import { ActivityHosts, Box, Icon, Text } from "@/components/ComponentsIndex"
import type { BoxProps } from "@/components/box/Box"
import type { IconProps } from "@/components/icon/Icon"
import type { Activity } from "@/models/ModelsIndex"
import {
  ACTIVITY_INFO_ITEM_HEIGHT,
  MAX_EVENT_INFO_TEXT_SCALE,
  TICKET_EVENT_INFO_HEIGHT,
} from "@/modules/ticket/ticketLayout"
import { SMALL_LOGO_DIAMETER } from "@/theme/ThemeIndex"

const line = { numberOfLines: 1, maxFontSizeMultiplier: MAX_EVENT_INFO_TEXT_SCALE }

const InfoItem = ({ text, ...icon }: Pick<IconProps, "name" | "size"> & { text?: string }) => (
  <Box flexDirection="row" alignItems="center" height={ACTIVITY_INFO_ITEM_HEIGHT} gap="relatedContentMargin">
    <Box width={SMALL_LOGO_DIAMETER} alignItems="center">
      <Icon {...icon} />
    </Box>
    <Text text={text} {...line} flex={1} />
  </Box>
)

type TicketEventInfoProps = Omit<BoxProps, "children"> & { activity: Activity }

/** What the tickets are for. */
export const TicketEventInfo = observer(({ activity, ...rest }: TicketEventInfoProps) => (
  <Box
    height={TICKET_EVENT_INFO_HEIGHT}
    paddingHorizontal="screenPadding"
    gap="relatedContentMargin"
    backgroundColor="background"
    {...rest}
  >
    <Text text={activity.title} variant="bodyMdBold" {...line} />
    <ActivityHosts activity={activity} />
    <InfoItem name="calendar-days" size={20} text={activity.formattedStartDate} />
    <InfoItem name="map-pin" size={21} text={activity.details?.location.label} />
  </Box>
))
