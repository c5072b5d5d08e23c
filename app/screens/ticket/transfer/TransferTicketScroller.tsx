/*
 * Keeps the transfer form's fields in one scroller under an alert, and scrolls back up to that
 * alert when the status turns to an error.
 */
import { type PropsWithChildren, useEffect, useRef } from "react"
import type { ScrollView } from "react-native"
import { Alert, Box } from "@/components/ComponentsIndex"
import type { AlertProps } from "@/components/alert/Alert"
import { KeyboardAwareScroller } from "@/platform/keyboard/KeyboardAwareScroller"

type TransferTicketScrollerProps = PropsWithChildren<Pick<AlertProps, "status" | "textOnError">>

/** Holds the fields, and says above them when the transfer has failed. */
export const TransferTicketScroller = ({ status, textOnError, children }: TransferTicketScrollerProps) => {
  const scroller = useRef<ScrollView>(null)
  // Runs on a change of status, so a second failure scrolls up again if the status was something
  // else, such as pending, in between.
  useEffect(() => {
    if (status === "error") scroller.current?.scrollTo({ y: 0 })
  }, [status])

  return (
    <KeyboardAwareScroller ref={scroller} keyboardShouldPersistTaps="handled">
      <Box padding="screenPadding" paddingVertical="scrollPaddingVertical" gap="contentMarginMd">
        <Alert status={status} textOnError={textOnError} />
        {children}
      </Box>
    </KeyboardAwareScroller>
  )
}
