import type { PressableProps } from "react-native"

/** Phones have no such keys. */
export const keyPress = (_props: PressableProps): object => ({})
