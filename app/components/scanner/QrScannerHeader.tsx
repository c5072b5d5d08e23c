/*
 * Lays out a back button, a title and an optional button on the right in one row. The title is a
 * polite live region, so screen readers announce a change of its text, such as the progress of a
 * scan, without interrupting.
 */
import { useNavigation } from "@react-navigation/native"
import { Box, type BoxProps } from "@/components/box/Box"
import { ACTION_BUTTON_DIAMETER, ActionButton } from "@/components/button/ActionButton"
import type { IconName } from "@/components/icon/Icon"
import { Text } from "@/components/text/Text"
import type { TxKeyPath } from "@/i18n/I18nIndex"
import type { ReColor } from "@/theme/ThemeIndex"
import { QR_HEADER_MARGIN_TOP } from "./scannerLayout"

export type QrScannerHeaderProps = BoxProps & {
  headerTx?: TxKeyPath
  /**
   * Wins over `headerTx` even when it is empty, because only undefined falls back to the key.
   */
  headerText?: string
  textColor?: ReColor
  rightItem?: { icon: IconName; onPress: () => void; disabled?: boolean; "aria-label"?: string }
}

/** Keeps the title centred where a button is missing. */
const EmptySlot = () => <Box width={ACTION_BUTTON_DIAMETER} height={ACTION_BUTTON_DIAMETER} />

export const QrScannerHeader = ({
  headerTx,
  headerText,
  textColor = "textLight",
  rightItem,
  ...rest
}: QrScannerHeaderProps) => {
  // A screen that was opened first in its navigator has nothing to go back to, and gets an empty
  // slot in place of a button that would do nothing.
  const navigation = useNavigation()
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      paddingHorizontal="screenPadding"
      marginTop={QR_HEADER_MARGIN_TOP}
      {...rest}
    >
      {navigation.canGoBack() ? (
        <ActionButton icon="chevron-left" onPress={() => navigation.goBack()} />
      ) : (
        <EmptySlot />
      )}
      <Text
        role="heading"
        aria-live="polite"
        flex={1}
        variant="bodyMdTemp"
        textAlign="center"
        color={textColor}
        tx={headerText === undefined ? headerTx : undefined}
        text={headerText}
      />
      {rightItem ? <ActionButton {...rightItem} /> : <EmptySlot />}
    </Box>
  )
}
