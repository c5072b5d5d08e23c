/*
 * Tells the user to grant the calendar permission and links to the app's settings. A failure to
 * open them is logged rather than left as an unhandled rejection.
 */
import { Link, Text } from "@/components/ComponentsIndex"
import { openAppSettings } from "@/platform/appSettings/openAppSettings"
import { logger } from "@/utils/logger/LoggerIndex"

export const CalendarPermissionNote = () => (
  <>
    <Text
      tx="activity.add-to-calendar.grant-calendar-permission-instructions"
      marginBottom="relatedContentMarginLg"
    />
    <Link
      labelTx="link-label.app-settings"
      hitSlop={12}
      onPress={() => openAppSettings().catch((error: unknown) => logger.error(error))}
    />
  </>
)
