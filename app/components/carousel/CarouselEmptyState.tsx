/*
 * Fills the place of an empty row with a spinner, a placeholder text, or a failure message with a
 * button to load again. The choice follows from the load's status and from whether a manual
 * refresh is running.
 */
import { StyleSheet } from "react-native"
import { Box } from "@/components/box/Box"
import { IconButton } from "@/components/button/IconButton"
import { useManualRefresh } from "@/components/list/useManualRefresh"
import { Spinner } from "@/components/spinner/Spinner"
import { Text } from "@/components/text/Text"
import { translate, type TxKeyPath } from "@/i18n/I18nIndex"
import type { OperationStatus } from "@/models/helpers/status"

type CarouselEmptyStateProps = {
  placeholderTx?: TxKeyPath
  status?: OperationStatus
  /** Loads again what has failed to load. */
  retry?: () => void
}

export const CarouselEmptyState = ({
  placeholderTx = "placeholder-fallback",
  status,
  retry,
}: CarouselEmptyStateProps) => {
  const { refresh, isRefreshing } = useManualRefresh(retry, status)
  // During a retry the failure row stays, with its button loading, even if `status` is "pending"
  // by then; otherwise the button would give way to the plain spinner.
  const hasFailed = status === "error" || isRefreshing
  const isPending = status === "pending" && !isRefreshing

  // Without `status` the placeholder shows, unless a refresh is running; without `retry` the
  // failure message stands alone.
  const drawContent = () => {
    if (isPending) return <Spinner />
    if (!hasFailed) return <Text tx={placeholderTx} color="textSecondary" />
    return (
      <>
        <Text role="alert" tx="error.generic:one-line" color="textSecondary" style={styles.failure} />
        {retry && (
          <IconButton
            name="refresh"
            aria-label={translate("accessibility.refresh")}
            loading={isRefreshing}
            onPress={refresh}
          />
        )}
      </>
    )
  }

  return (
    <Box
      flex={1}
      minHeight={69}
      flexDirection={hasFailed ? "row" : undefined}
      gap="contentMarginSm"
      alignItems="center"
      justifyContent="center"
      borderRadius="xs"
      backgroundColor={isPending ? undefined : "carouselEmptyStateBackground"}
    >
      {drawContent()}
    </Box>
  )
}

const styles = StyleSheet.create({ failure: { flexShrink: 1 } })
