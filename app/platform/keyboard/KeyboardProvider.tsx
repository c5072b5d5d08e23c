import type { ReactElement } from "react"
import { KeyboardProvider as NativeKeyboardProvider } from "react-native-keyboard-controller"

export type KeyboardProviderProps = { children: ReactElement; statusBarTranslucent?: boolean }

export const KeyboardProvider = (props: KeyboardProviderProps) => <NativeKeyboardProvider {...props} />
