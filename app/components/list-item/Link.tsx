/*
 * Shows a label, or the address itself, as a pressable link. A press first waits for `onRedirect`,
 * then starts opening the address, and then calls `onPress`. Pressing also shrinks the link
 * slightly and changes its colour until the finger lifts.
 */
import { useState } from "react"
import type { GestureResponderEvent, StyleProp, ViewStyle } from "react-native"
import { AnimatedPressable } from "@/components/pressable/AnimatedPressable"
import type { PressableProps } from "@/components/pressable/Pressable"
import { Text, type TextProps } from "@/components/text/Text"
import { useLinker } from "@/hooks/linking/useLinker"
import { useFeedback } from "@/hooks/useFeedback"
import type { TxKeyPath, TxOptions } from "@/i18n/I18nIndex"
import type { RecordContextValue } from "@/utils/records/RecordContext"
import { useRecordContext } from "@/utils/records/useRecordContext"

export type LinkProps = Omit<PressableProps, "children" | "style"> & {
  /**
   * Only a missing label is replaced by `url`; an empty one stays empty.
   */
  label?: string
  labelTx?: TxKeyPath
  labelTxOptions?: TxOptions
  url?: string
  /** Runs to its end before the address opens. */
  onRedirect?: (context: RecordContextValue) => unknown
  onSuccess?: () => void
  variant?: TextProps["variant"]
  fontSize?: number
  numberOfLines?: number
  style?: StyleProp<ViewStyle>
}

/** A text that opens an address outside the app. */
export const Link = ({
  label,
  labelTx,
  labelTxOptions,
  url,
  onRedirect,
  onSuccess,
  onPress,
  onPressIn,
  onPressOut,
  variant = "bodyMdTemp",
  fontSize,
  numberOfLines = 1,
  style,
  ...rest
}: LinkProps) => {
  // The colour needs a state of its own, since `feedback` only styles the pressable around the
  // text.
  const [isPressed, setIsPressed] = useState(false)
  const context = useRecordContext()
  const open = useLinker(url, onSuccess)
  const { feedback, ...pressHandlers } = useFeedback({
    scale: 0.985,
    // The caller's handlers are called from in here because `pressHandlers` is spread after `rest`
    // and would otherwise replace them.
    onPressIn: (event) => {
      setIsPressed(true)
      onPressIn?.(event)
    },
    onPressOut: (event) => {
      setIsPressed(false)
      onPressOut?.(event)
    },
  })

  // If `onRedirect` fails, neither the opening nor `onPress` follows. The opening isn't waited
  // for, so `onPress` may run before it is done. Without an address, a press just runs the two
  // callbacks.
  const follow = async (event: GestureResponderEvent) => {
    await onRedirect?.(context)
    if (url) void open()
    onPress?.(event)
  }

  return (
    <AnimatedPressable
      role="link"
      flexShrink={1}
      maxWidth="100%"
      {...rest}
      {...pressHandlers}
      onPress={follow}
      style={[style, feedback]}
    >
      <Text
        tx={labelTx}
        txOptions={labelTxOptions}
        text={label ?? url}
        variant={variant}
        color={isPressed ? "linkActive" : "link"}
        numberOfLines={numberOfLines}
        suppressHighlighting
        selectable
        style={fontSize !== undefined && { fontSize }}
      />
    </AnimatedPressable>
  )
}
