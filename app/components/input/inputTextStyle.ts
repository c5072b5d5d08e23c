/*
 * Gives typed text one size and a colour that depends on disabled, from two styles built once at
 * load.
 */
import { StyleSheet } from "react-native"
import { colors } from "@/theme/ThemeIndex"

const text = { fontSize: 16, lineHeight: 19.2 }

const styles = StyleSheet.create({
  enabled: { ...text, color: colors.textPrimary },
  disabled: { ...text, color: colors.inputTextDisabled },
})

/** The text typed into a field. */
export const inputTextStyle = (disabled: boolean) => (disabled ? styles.disabled : styles.enabled)
