import type { AccessibilityActionInfo } from "react-native"
import type { PressableProps } from "./Pressable"

export type ReaderAction = Required<AccessibilityActionInfo> & { run: () => void }

/**
 * What phones' screen readers offer besides the press of a control: its long press, named "longpress", and whatever
 * can be pressed within it, where they don't look.
 */
export const readerActions = (actions: ReaderAction[]): PressableProps => ({
  accessibilityActions: actions.map(({ name, label }) => ({ name, label })),
  onAccessibilityAction: ({ nativeEvent }) =>
    actions.find(({ name }) => name === nativeEvent.actionName)?.run(),
})
