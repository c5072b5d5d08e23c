import type { ViewStyle } from "react-native"

// Browsers would scroll the box to what gets the focus beyond its edge, and the sheet would stay out of its place.
// The library's own `overflow` stands on the element.
const styles = document.createElement("style")
styles.textContent = ".sheet-container { overflow: clip !important; }"
document.head.append(styles)

export const sheetContainerStyle = { $$css: true, name: "sheet-container" } as ViewStyle
