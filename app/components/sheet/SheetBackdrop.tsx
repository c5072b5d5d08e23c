import type { StyleProp, ViewStyle } from "react-native"
import { BottomSheetBackdrop, type BottomSheetBackdropProps } from "@/platform/bottomSheet/bottomSheet"
import { translate } from "@/i18n/I18nIndex"
import { colors } from "@/theme/ThemeIndex"

export type SheetBackdropProps = BottomSheetBackdropProps & {
  opacity?: number
  styleOverride?: StyleProp<ViewStyle>
}

/** The dimmed layer behind a sheet. */
export const SheetBackdrop = ({ opacity = 0.7, style, styleOverride, ...rest }: SheetBackdropProps) => (
  <BottomSheetBackdrop
    accessibilityLabel={translate("accessibility.close")}
    // The library has a hint of its own, in English, which only another one replaces.
    accessibilityHint=" "
    {...rest}
    appearsOnIndex={0}
    disappearsOnIndex={-1}
    opacity={opacity}
    style={[style, { backgroundColor: colors.overlay }, styleOverride]}
  />
)
