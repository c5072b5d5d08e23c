import { View } from "react-native"
import {
  type BottomSheetBackgroundProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
} from "@/platform/bottomSheet/bottomSheet"
import { sheetStyles } from "./sheetStyles"

export const silent = { accessible: false, accessibilityLabel: null, accessibilityRole: null }

const QuietHandle = (props: BottomSheetHandleProps) => (
  <BottomSheetHandle {...props} {...silent} accessibilityHint={null} />
)

const QuietBackground = ({ pointerEvents, style }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={[sheetStyles.background, style]} />
)

/** By itself the library names the parts of a sheet's frame, in English, as sliders that nobody can slide. */
export const quietFrame = {
  ...silent,
  backgroundComponent: QuietBackground,
  handleComponent: QuietHandle,
}
