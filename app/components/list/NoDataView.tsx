/*
 * Shows one of three things in a centred box, chosen by the status: a message that there is
 * nothing, an error, or a spinner. A refresh that the user asks for here is the exception: while
 * it is pending, the view keeps what it showed at the press and only the button turns busy. For
 * this, `useManualRefresh` tells whether the pending request is the user's own, and the view
 * remembers the status from before it.
 */
import { useState } from "react"
import { Box, type BoxProps } from "@/components/box/Box"
import { IconButton } from "@/components/button/IconButton"
import { Icon, type IconName } from "@/components/icon/Icon"
import { Pressable, type PressableProps } from "@/components/pressable/Pressable"
import { Spinner, type SpinnerProps } from "@/components/spinner/Spinner"
import { EmojiText } from "@/components/text/EmojiText"
import { Text } from "@/components/text/Text"
import { translate, type TxKeyPath } from "@/i18n/I18nIndex"
import type { OperationStatus } from "@/models/helpers/status"
import { useManualRefresh } from "./useManualRefresh"

const REFRESH_SIZE = 26

export type NoDataViewProps = Omit<BoxProps, "children"> & {
  icon?: IconName
  tx?: TxKeyPath
  /**
   * Wins over `tx`; an empty text counts as none.
   */
  text?: string
  status?: OperationStatus
  refresher?: () => void
  hideRefresher?: boolean
  error?: string
  /**
   * Wins over `error`. Without either, the generic error text is shown.
   */
  errorTx?: TxKeyPath
  onPress?: PressableProps["onPress"]
  spinnerSize?: SpinnerProps["size"]
}

/** What stands in for content that is empty, failed to load, or is on its way. */
export const NoDataView = ({
  icon,
  tx = "empty-state.generic",
  text,
  status,
  refresher,
  hideRefresher = false,
  error,
  errorTx,
  onPress,
  spinnerSize = "small",
  ...rest
}: NoDataViewProps) => {
  const { refresh, isRefreshing } = useManualRefresh(refresher, status)
  const [retriedStatus, setRetriedStatus] = useState(status)
  // An error stays an error while one tries again: nothing says yet that there is nothing.
  const shownStatus = isRefreshing ? retriedStatus : status
  // Keeps the status from before the request. Pressed at "error", the view goes on showing the
  // error while the status is "pending"; at "done", `isRefreshing` turns false and the new status
  // shows. Pressed at "done", the empty message stays in the same way.
  const retry = () => {
    setRetriedStatus(status)
    refresh()
  }
  // Some callers only let a failure be tried again: while that runs, they have no refresher.
  const refreshButton = (refresher || isRefreshing) && !hideRefresher && (
    <IconButton
      name="refresh"
      aria-label={translate("accessibility.refresh")}
      size={REFRESH_SIZE}
      marginTop="contentMarginLg"
      loading={isRefreshing}
      onPress={retry}
    />
  )

  const drawContent = () => {
    // Without a status, nothing is known to be loading or to have failed, so the content counts as
    // loaded and empty.
    if (!shownStatus || shownStatus === "done")
      return (
        <Pressable alignItems="center" onPress={onPress}>
          {icon && <Icon name={icon} marginBottom="relatedContentMargin" />}
          <EmojiText
            {...(text ? { text } : { tx })}
            variant="bodySm"
            color="textSecondary"
            textAlign="center"
          />
          {refreshButton}
        </Pressable>
      )
    if (shownStatus === "error")
      return (
        <>
          <Icon name="exclamation-circle" color="iconAlert" marginBottom="relatedContentMargin" />
          <Text
            role="alert"
            {...(errorTx || !error ? { tx: errorTx ?? "error.generic" } : { text: error })}
            variant="bodySm"
            color="textSecondary"
            textAlign="center"
          />
          {refreshButton}
        </>
      )
    // Reached only by a load that the user didn't start from here, as the view otherwise holds on
    // to its earlier status.
    return shownStatus === "pending" && <Spinner size={spinnerSize} />
  }

  return (
    <Box
      flex={1}
      alignItems="center"
      justifyContent="center"
      paddingHorizontal="contentMarginMd"
      backgroundColor="background"
      {...rest}
    >
      {drawContent()}
    </Box>
  )
}
