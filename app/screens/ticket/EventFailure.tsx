/*
 * Shows its children until the status is "error", then an alert line with a refresh button in
 * their place. The same retry serves both the button and useAutoRetry.
 */
import type { ReactNode } from "react"
import { Box, IconButton } from "@/components/ComponentsIndex"
import { useManualRefresh } from "@/components/list/useManualRefresh"
import { useAutoRetry } from "@/hooks/useAutoRetry"
import { translate } from "@/i18n/I18nIndex"
import type { OperationStatus } from "@/models/helpers/status"
import { EventInfoItem } from "./EventInfoItem"

export type EventFailureProps = {
  status: OperationStatus
  retry: () => void
  /** What stands there otherwise. */
  children?: ReactNode
}

/** Says in one line that the event failed to load: the tickets need the room below. */
export const EventFailure = ({ status, retry, children }: EventFailureProps) => {
  const { refresh, isRefreshing } = useManualRefresh(retry, status)
  useAutoRetry(status, retry)

  // A retry may move the status away from "error" while it runs. isRefreshing keeps the line and
  // its loading button in place until then, so the children don't flash up in between.
  if (status !== "error" && !isRefreshing) return children
  return (
    <Box marginBottom="relatedContentMargin">
      <EventInfoItem
        name="exclamation-circle"
        size={21}
        color="iconAlert"
        role="alert"
        tx="error.generic:one-line"
      >
        <IconButton
          name="refresh"
          aria-label={translate("accessibility.refresh")}
          loading={isRefreshing}
          onPress={refresh}
        />
      </EventInfoItem>
    </Box>
  )
}
