import { useSharedValue } from "react-native-reanimated"

/** Browsers move the page clear of their keyboard by themselves. */
export const useKeyboardAnimation = () => ({ height: useSharedValue(0), progress: useSharedValue(0) })
