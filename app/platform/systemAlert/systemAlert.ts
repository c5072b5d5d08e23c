/*
 * Turns the buttons into React Native's own: `isDestructive` wins over `isCancel`, and
 * `isPreferred` is passed on unchanged.
 */
import { Alert } from "react-native"

import type { SystemAlert } from "./contract"

export const systemAlert: SystemAlert = (title, message, buttons) =>
  Alert.alert(
    title,
    message,
    buttons?.map(({ isCancel, isDestructive, ...button }) => ({
      ...button,
      style: isDestructive ? "destructive" : isCancel ? "cancel" : "default",
    })),
  )
