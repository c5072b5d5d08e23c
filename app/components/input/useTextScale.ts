import { useWindowDimensions } from "react-native"

/** Beyond this the frames would leave no room for the rest of a form. */
export const MAX_TEXT_SCALE = 2

/** How much larger than designed the system draws texts. Frames of a fixed height grow along. */
export const useTextScale = () => Math.min(Math.max(useWindowDimensions().fontScale, 1), MAX_TEXT_SCALE)
