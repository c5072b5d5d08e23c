import { FullWindowOverlay } from "react-native-screens"

/** Covers the window, so that a sheet lies above native modal screens too. */
export const sheetContainer = FullWindowOverlay
