/*
 * Draws a message bar at the bottom of its container, with an optional call to action. The variant
 * yields the colours, while useToasterGestures takes onDismiss, the inset and the timeout and
 * returns the gesture, the style and the greatest height. The owner decides how long the toaster
 * is mounted, and onDismiss is how it learns that it should go. With a modal host the same bar is
 * drawn through a modal.
 */
import { GestureDetector } from "react-native-gesture-handler"
import { FadeOutDown, SlideInDown } from "react-native-reanimated"
import { AnimatedBox, type AnimatedBoxProps } from "@/components/box/AnimatedBox"
import { Modal } from "@/components/modal/Modal"
import type { PressableProps } from "@/components/pressable/Pressable"
import { Announcement } from "@/components/text/Announcement"
import { Text } from "@/components/text/Text"
import type { TextContent } from "@/components/text/textContent"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import type { TxKeyPath, TxOptions } from "@/i18n/I18nIndex"
import { timings } from "@/theme/ThemeIndex"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"
import { getToasterColors, type ToasterVariant } from "./getToasterColors"
import { ToasterCta } from "./ToasterCta"
import { PADDING_TOP, TOASTER_MARGIN } from "./toasterLayout"
import { useToasterGestures } from "./useToasterGestures"

/**
 * Built once, when the module loads. The transition may be undefined, and then there is simply no
 * animation.
 */
const entering = detailSectionTransition(SlideInDown)?.duration(timings.turtle)
const exiting = detailSectionTransition(FadeOutDown)?.duration(timings.bambi)

/** As many as there is room for. */
const MAX_LINES = 3

export type ToasterProps = Omit<AnimatedBoxProps, "children"> &
  TextContent & {
    variant?: ToasterVariant
    ctaText?: string
    ctaTx?: TxKeyPath
    ctaTxOptions?: TxOptions
    /**
     * Goes to the call to action, not to the message, so it has no effect without a text or key
     * for one.
     */
    onPress?: PressableProps["onPress"]
    /** Asks the owner to stop drawing the toaster. */
    onDismiss?: () => void
    bottomInset?: number
    modalHost?: string
    timeout?: number
  }

/** A short message at the foot of a screen, with a call to action if need be. */
export const Toaster = ({
  variant = "neutral",
  tx,
  txOptions,
  text,
  ctaTx,
  ctaTxOptions,
  ctaText,
  onPress,
  onDismiss,
  bottomInset,
  modalHost,
  timeout,
  style,
  ...rest
}: ToasterProps) => {
  // The two text colours are taken out, and what remains goes to the frame as props.
  const { ctaColor, textColor, ...frameColors } = getToasterColors(variant)
  const { gestureHandler, toasterStyle, maxHeight } = useToasterGestures({ onDismiss, bottomInset, timeout })
  // The dependency renews the handler when the owner passes another onDismiss. Without one, the
  // event does nothing.
  useNavigationEvents("remove", () => onDismiss?.(), [onDismiss])

  // The caller's props follow the defaults and replace them, but style is merged: the caller's
  // comes after toasterStyle and wins where both set a property. Announcement gets the message
  // separately, because Text reads out only what has an alert, status or live role of its own, and
  // here the role sits on the frame.
  const toaster = (
    <GestureDetector gesture={gestureHandler}>
      <AnimatedBox
        role={variant === "alert" ? "alert" : "status"}
        entering={entering}
        exiting={exiting}
        position="absolute"
        left={0}
        right={0}
        maxHeight={maxHeight}
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        margin={TOASTER_MARGIN}
        padding="containerPaddingMd"
        paddingTop={PADDING_TOP}
        borderWidth={2}
        borderRadius="s"
        zIndex="saturn"
        {...frameColors}
        {...rest}
        style={[toasterStyle, style]}
      >
        <Text
          {...{ tx, txOptions, text }}
          variant="bodyMd"
          color={textColor}
          numberOfLines={MAX_LINES}
          flex={1}
          marginRight="relatedContentMargin"
        />
        <Announcement {...{ tx, txOptions, text }} />
        {(ctaTx || ctaText) && (
          <ToasterCta tx={ctaTx} txOptions={ctaTxOptions} text={ctaText} color={ctaColor} onPress={onPress} />
        )}
      </AnimatedBox>
    </GestureDetector>
  )
  return modalHost ? <Modal hostName={modalHost}>{toaster}</Modal> : toaster
}
