/*
 * Draws a value as a QR code with theme colours and makes it pressable where the caller wants
 * that. One decision, whether there are touch handlers, sets the role, the pointer events and the
 * handlers together. Drawing errors go to the caller and then to the log.
 */
import type { ComponentProps } from "react"
import type { StyleProp, ViewStyle } from "react-native"
import QrSymbol from "react-native-qrcode-svg"
import { AnimatedPressable } from "@/components/pressable/AnimatedPressable"
import { type PressHandler, useFeedback } from "@/hooks/useFeedback"
import { translate } from "@/i18n/I18nIndex"
import { type ReColor, useTheme } from "@/theme/ThemeIndex"
import { logger } from "@/utils/logger/LoggerIndex"

/**
 * The empty edge as a part of the size: 5 points for the default of 80.
 */
const QUIET_ZONE = 1 / 16

type SymbolProps = ComponentProps<typeof QrSymbol>

export type QrCodeProps = Omit<
  SymbolProps,
  "value" | "onError" | "backgroundColor" | "logoBackgroundColor"
> & {
  value: string
  disabled?: boolean
  onPress?: PressHandler
  onPressIn?: PressHandler
  onPressOut?: PressHandler
  onError?: () => void
  /**
   * The name of a theme colour, looked up before it goes to the renderer.
   */
  backgroundColor?: ReColor
  logoBackgroundColor?: ReColor
  style?: StyleProp<ViewStyle>
}

/** A text as a code that scanners read. Its properties beyond these go to the symbol's own renderer. */
export const QrCode = ({
  value,
  size = 80,
  disabled = false,
  onPress,
  onPressIn,
  onPressOut,
  onError,
  backgroundColor,
  logoBackgroundColor,
  style,
  ...rest
}: QrCodeProps) => {
  const { colors } = useTheme()
  const { feedback, ...feedbackHandlers } = useFeedback({ scale: 0.985, onPressIn, onPressOut })
  // Needs onPress: with onPressIn or onPressOut alone the code remains an image that takes no
  // touches.
  const touchHandlers = onPress && !disabled ? { onPress, ...feedbackHandlers } : undefined

  const reportError = (error: unknown) => {
    onError?.()
    // Never the value: it is the key of a ticket or an account.
    logger.error(error, "Error generating QR matrix")
  }

  // The remaining properties come last on the symbol, so a caller's own color or quietZone
  // replaces the one set here.
  return (
    <AnimatedPressable
      role={touchHandlers ? "button" : "img"}
      aria-label={translate("accessibility.qr-code")}
      pointerEvents={touchHandlers ? "auto" : "none"}
      {...touchHandlers}
      style={[feedback, style]}
    >
      <QrSymbol
        value={value}
        size={size}
        quietZone={size * QUIET_ZONE}
        color={colors[disabled ? "qrCodeDisabled" : "qrCode"]}
        {...(backgroundColor && { backgroundColor: colors[backgroundColor] })}
        {...(logoBackgroundColor && { logoBackgroundColor: colors[logoBackgroundColor] })}
        onError={reportError}
        {...rest}
      />
    </AnimatedPressable>
  )
}
