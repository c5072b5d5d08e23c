/*
 * Turns the status of an operation into a banner with a mark and a message, or into nothing at
 * all. Two flags decide first whether a banner is due; the rest picks the role, the colours and
 * the message for that outcome. The same message object then feeds both the visible text and
 * `Announcement`, so the two cannot drift apart.
 */
import { Box, type BoxProps } from "@/components/box/Box"
import { Announcement } from "@/components/text/Announcement"
import { Text } from "@/components/text/Text"
import type { TxKeyPath, TxOptions } from "@/i18n/I18nIndex"
import type { OperationStatus } from "@/models/helpers/status"
import { Checkmark } from "./Checkmark"
import { X } from "./X"

export type AlertProps = Omit<BoxProps, "children"> & {
  status: OperationStatus
  textOnDone?: string
  txOnDone?: TxKeyPath
  txOptionsOnDone?: TxOptions
  textOnError?: string
  txOnError?: TxKeyPath
  txOptionsOnError?: TxOptions
}

/** The banner that tells how an operation ended. */
export const Alert = ({
  status,
  textOnDone,
  txOnDone,
  txOptionsOnDone,
  textOnError,
  txOnError,
  txOptionsOnError,
  ...rest
}: AlertProps) => {
  // A status without a message of its own draws nothing, and an empty string counts as no message:
  // "done" with only `txOnError` set returns null. At most one of the flags is true, so `isDone`
  // alone can choose below.
  const isDone = status === "done" && Boolean(textOnDone || txOnDone)
  const isError = status === "error" && Boolean(textOnError || txOnError)
  if (!isDone && !isError) return null

  const look = isDone
    ? ({
        role: "status",
        backgroundColor: "statusSuccessBackground",
        borderColor: "successBannerBorder",
      } as const)
    : ({ role: "alert", backgroundColor: "statusBarAlertBackground" } as const)
  const message = isDone
    ? ({ tx: txOnDone, txOptions: txOptionsOnDone, text: textOnDone, color: "successBannerBody" } as const)
    : ({ tx: txOnError, txOptions: txOptionsOnError, text: textOnError, color: "statusBarLabel" } as const)

  return (
    <Box
      {...look}
      flexDirection="row"
      alignItems="center"
      minHeight={94}
      paddingVertical="containerPaddingMd"
      paddingLeft="containerPaddingLg"
      paddingRight="containerPaddingMd"
      borderRadius="s"
      overflow="hidden"
      gap="relatedContentMarginLg"
      {...rest}
    >
      {isDone ? <Checkmark /> : <X />}
      <Text {...message} variant="bodyMd" flex={1} />
      <Announcement {...message} />
    </Box>
  )
}
