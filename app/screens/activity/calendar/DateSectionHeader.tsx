/*
 * Draws a coloured bar with an icon and a label that comes already formatted, and gives it the
 * heading role for screen readers.
 */
import { Box, Icon, Text } from "@/components/ComponentsIndex"

/**
 * Used as a minimum, so larger text can make the bar grow.
 */
const DATE_SECTION_HEADER_HEIGHT = 36

/** Heads the activities of a day. */
export const DateSectionHeader = ({ dateLabel }: { dateLabel: string }) => (
  <Box
    role="heading"
    flexDirection="row"
    alignItems="center"
    gap="relatedContentMargin"
    minHeight={DATE_SECTION_HEADER_HEIGHT}
    paddingHorizontal="listItemPadding"
    backgroundColor="calendarDateSectionHeaderBackground"
  >
    <Icon name="calendar-days" color="calendarDateSectionHeaderLabel" />
    <Text variant="bodySmBold" color="calendarDateSectionHeaderLabel" text={dateLabel} />
  </Box>
)
