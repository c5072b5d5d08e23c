import { useSafeAreaInsets } from "react-native-safe-area-context"
import { spacing } from "@/theme/ThemeIndex"

/** The space that a step keeps free: the back button stands in the upper. */
export const useStepInsets = () => {
  const { top, bottom } = useSafeAreaInsets()
  return { paddingTop: top + spacing.huge, paddingBottom: bottom + spacing.containerPaddingLg }
}
