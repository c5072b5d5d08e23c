/*
 * Chooses a frame's colours from its disabled and error flags, as names in the theme that are
 * looked up where they are used.
 */
import { useMemo } from "react"
import type { ReColor } from "@/theme/ThemeIndex"

type InputColors = Record<"backgroundColor" | "borderColor" | "labelColor" | "textColor", ReColor>

const getInputColors = (disabled: boolean, error: boolean): InputColors => {
  // Disabled wins over an error: with both set, the border is "inputBorder".
  if (disabled) {
    return {
      backgroundColor: "inputBackgroundDisabled",
      borderColor: "inputBorder",
      labelColor: "inputLabelDisabled",
      textColor: "inputTextDisabled",
    }
  }
  return {
    backgroundColor: "inputBackground",
    borderColor: error ? "inputBorderError" : "inputBorder",
    labelColor: "inputLabel",
    textColor: "textPrimary",
  }
}

/**
 * The same object comes back until one of the flags changes.
 */
export const useInputColors = ({ disabled, error }: { disabled: boolean; error: boolean }) =>
  useMemo(() => getInputColors(disabled, error), [disabled, error])
