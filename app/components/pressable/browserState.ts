import type { PressableProps } from "react-native"

/** Phones take the states as they are. */
export const browserState = (_props: PressableProps): object => ({})
