import type { TextInputProps, TextStyle } from "react-native"

/** Browsers measure a field's text together with its own height, so they have to size it by themselves. */
const style = { height: "auto", fieldSizing: "content", minHeight: 44, paddingBottom: 20 } as TextStyle

export const useGrowingText = (): Pick<TextInputProps, "style"> => ({ style })
