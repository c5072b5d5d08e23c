import type { StyleProp, ViewStyle } from "react-native"
import { PressableUnderlay } from "@/components/pressable/PressableUnderlay"
import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  useBottomSheet,
} from "@/platform/bottomSheet/bottomSheet"
import { translate } from "@/i18n/I18nIndex"
import { colors } from "@/theme/ThemeIndex"
import { silent } from "./quietFrame"

export type SheetBackdropProps = BottomSheetBackdropProps & {
  opacity?: number
  styleOverride?: StyleProp<ViewStyle>
}

/** The sheet's last steps out of sight take half a second, in which nobody sees why their taps do nothing. */
const NEARLY_CLOSED = -0.9

/** The dimmed layer behind a sheet. */
export const SheetBackdrop = ({ opacity = 0.7, style, styleOverride, ...rest }: SheetBackdropProps) => {
  const { close } = useBottomSheet()
  return (
    <BottomSheetBackdrop
      {...silent}
      // The library has a hint of its own, in English, which only another one replaces.
      accessibilityHint=" "
      {...rest}
      appearsOnIndex={0}
      disappearsOnIndex={NEARLY_CLOSED}
      pressBehavior="none"
      opacity={opacity}
      style={[style, { backgroundColor: colors.overlay }, styleOverride]}
    >
      <PressableUnderlay aria-label={translate("accessibility.close")} onPress={() => close()} />
    </BottomSheetBackdrop>
  )
}
