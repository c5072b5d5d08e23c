/*
 * Builds pressable components from a native target. Theme props are turned into styles by restyle,
 * while roles, keys, drags and vibration are handled around the caller's own props. Loading the
 * module also runs four installers, before any component built here can be pressed.
 */
import { forwardRef } from "react"
import {
  type GestureResponderEvent,
  type Pressable as NativePressable,
  type PressableStateCallbackType,
  type PressableProps as NativePressableProps,
  Vibration,
  type View,
} from "react-native"
import { observer } from "mobx-react-lite"
import {
  backgroundColor,
  type BackgroundColorProps,
  border,
  type BorderProps,
  color,
  type ColorProps,
  createRestyleComponent,
  layout,
  type LayoutProps,
  spacing,
  type SpacingProps,
  spacingShorthand,
  type SpacingShorthandProps,
} from "@shopify/restyle"
import type { Theme } from "@/theme/ThemeIndex"
import { ignoreStrayClicks } from "@/platform/doublePress/ignoreStrayClicks"
import { browserState } from "./browserState"
import { installFocusRing } from "./installFocusRing"
import { installRadioKeys } from "./installRadioKeys"
import { followDrags, isDraggedAlong } from "./isDraggedAlong"
import { keyPress } from "./keyPress"
import { TouchArea } from "./TouchArea"

const LONG_PRESS_DELAY = 250
const LONG_PRESS_VIBRATION = 50

// Called once for the module and not in each component, since on the web the drag and radio key
// installers add a listener to the document with every call.
ignoreStrayClicks()
followDrags()
installFocusRing()
installRadioKeys()

type ThemeProps = SpacingProps<Theme> &
  SpacingShorthandProps<Theme> &
  BorderProps<Theme> &
  BackgroundColorProps<Theme> &
  ColorProps<Theme> &
  LayoutProps<Theme>

export type PressableProps = ThemeProps & Omit<NativePressableProps, keyof ThemeProps>

/**
 * Swallows the press that ends a drag. A missing handler stays missing.
 */
const unlessDragged = (onPress: PressableProps["onPress"]) =>
  onPress && ((event: GestureResponderEvent) => (isDraggedAlong(event) ? undefined : onPress(event)))

const withVibration = (onLongPress: PressableProps["onLongPress"]) =>
  onLongPress &&
  ((event: GestureResponderEvent) => {
    // The handler goes first: if it throws, nothing vibrates.
    onLongPress(event)
    Vibration.vibrate(LONG_PRESS_VIBRATION)
  })

/**
 * Without `hitSlop`, or with 0, the children are passed on untouched. Otherwise the touch area
 * comes before them, so that they are drawn above it and keep their own presses.
 */
const withTouchArea = ({ hitSlop, borderWidth, children }: PressableProps): PressableProps["children"] => {
  if (!hitSlop) return children
  const touchArea = (
    <TouchArea hitSlop={hitSlop} borderWidth={typeof borderWidth === "number" ? borderWidth : 0} />
  )
  if (typeof children !== "function") {
    return (
      <>
        {touchArea}
        {children}
      </>
    )
  }
  // Children given as a function must stay one, because the target calls it with the pressed
  // state.
  const drawChildren = (state: PressableStateCallbackType) => (
    <>
      {touchArea}
      {children(state)}
    </>
  )
  return drawChildren
}

/**
 * What every touch target does, on top of the given one. The theme comes first: an animated target passes colours on
 * to itself that no theme knows.
 */
export const createPressable = (Target: typeof NativePressable) => {
  const ThemedPressable = createRestyleComponent<PressableProps, Theme>(
    [spacing, spacingShorthand, border, backgroundColor, color, layout],
    Target,
  )
  const Pressable = forwardRef<View, PressableProps>((props, ref) => {
    // Without a handler it is no button and leaves the tab order, though a role given by the
    // caller still makes it accessible.
    const isControl = Boolean(props.onPress || props.onLongPress)
    // The order of the props matters. The defaults come before the caller's props and can be
    // replaced by them, the keys and browser states come after, and the wrapped handlers are last:
    // otherwise the caller's bare `onPress` would win and drags would press.
    return (
      <ThemedPressable
        ref={ref}
        role={isControl ? "button" : undefined}
        tabIndex={isControl ? undefined : -1}
        // Screen readers take an accessible element as one, and don't reach the controls within it.
        accessible={isControl || props.role !== undefined}
        android_disableSound
        delayLongPress={LONG_PRESS_DELAY}
        {...props}
        {...keyPress(props)}
        {...browserState(props)}
        onPress={unlessDragged(props.onPress)}
        onLongPress={withVibration(props.onLongPress)}
      >
        {withTouchArea(props)}
      </ThemedPressable>
    )
  })
  Pressable.displayName = "Pressable"
  return observer(Pressable)
}
