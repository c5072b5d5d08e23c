import { StyleSheet } from "react-native"
import { spacing } from "@/theme/ThemeIndex"

export const COMMENT_PADDING_HORIZONTAL = "containerPaddingSm"

export const styles = StyleSheet.create({
  /** Lines the text up with the name above: its press highlight stands out past it. */
  commentButton: { marginLeft: -spacing[COMMENT_PADDING_HORIZONTAL] },
})
