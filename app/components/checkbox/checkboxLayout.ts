import { StyleSheet } from "react-native"

export const CHECKBOX_SIZE = 18
/** The circle that shows behind the box while it is pressed. */
export const HIGHLIGHT_DIAMETER = 32
export const HIGHLIGHT_OFFSET = (CHECKBOX_SIZE - HIGHLIGHT_DIAMETER) / 2

export const LABELED_CHECKBOX_MIN_HEIGHT = 40

/** Rows that must line up with checkbox rows take these too. */
export const labeledCheckboxStyles = StyleSheet.create({
  container: { paddingHorizontal: 11 },
  label: { marginLeft: 11 },
})
