import type { PropsWithChildren } from "react"
import { useSafeAreaInsets } from "react-native-safe-area-context"
// Straight from their modules: the index would load every component before the app's first screen.
import { OutsideScreen } from "@/components/screen/OutsideScreen"
import { Text } from "@/components/text/Text"
import type { TxKeyPath } from "@/i18n/I18nIndex"
import { FullScreenMessageBackdrop } from "@/modules/backdrop/FullScreenMessageBackdrop"
import { spacing } from "@/theme/ThemeIndex"

type GateScreenProps = PropsWithChildren<{ titleTx: TxKeyPath; messageTx: TxKeyPath }>

/** What stands in place of the app: a title, a message, and what the student can do about it. */
export const GateScreen = ({ titleTx, messageTx, children }: GateScreenProps) => {
  const { top, bottom } = useSafeAreaInsets()
  return (
    <OutsideScreen
      preset="scroll"
      statusBar="light-content"
      Backdrop={FullScreenMessageBackdrop}
      style={{
        paddingTop: top + spacing.contentMarginXxl,
        paddingBottom: bottom + spacing.contentMarginMd,
        paddingHorizontal: spacing.containerPaddingLg,
      }}
    >
      <Text
        role="heading"
        tx={titleTx}
        variant="displaySm"
        color="fullScreenMessageText"
        textTransform="uppercase"
        marginBottom="contentMarginSm"
      />
      <Text tx={messageTx} variant="bodyLg" color="fullScreenMessageText" />
      {children}
    </OutsideScreen>
  )
}
