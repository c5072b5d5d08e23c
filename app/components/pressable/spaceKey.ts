import type { PressableProps } from "react-native"

/** Phones have no such key. */
export const spaceKey = (_props: PressableProps): object => ({})
