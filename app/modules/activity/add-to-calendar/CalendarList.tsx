/*
 * Lists calendars as pressable rows with colour and title, and hands the id of the pressed one to
 * the caller.
 */
import { ScrollView, useWindowDimensions } from "react-native"
import { PressableListItem, Text } from "@/components/ComponentsIndex"
import type { DeviceCalendar } from "@/platform/calendar/contract"
import { CalendarDot } from "./CalendarDot"

type CalendarListProps = { calendars: DeviceCalendar[]; onChoose: (calendarId: string) => void }

/**
 * The rows scroll once they are taller than 0.67 of the window: with a height of 800 that is 536.
 * The height comes from a hook, so the limit follows a rotation.
 */
export const CalendarList = ({ calendars, onChoose }: CalendarListProps) => (
  <>
    <Text role="heading" text="Choose calendar" variant="bodyLgBold" marginBottom="relatedContentMargin" />
    <ScrollView style={{ maxHeight: 0.67 * useWindowDimensions().height }}>
      {calendars.map(({ id, title, color }) => (
        <PressableListItem
          key={`calendar-menu-item_${id}`}
          flexDirection="row"
          alignItems="center"
          gap="relatedContentMarginLg"
          onPress={() => onChoose(id)}
        >
          <CalendarDot color={color} />
          <Text text={title} fontSize={16} flexShrink={1} />
        </PressableListItem>
      ))}
    </ScrollView>
  </>
)
