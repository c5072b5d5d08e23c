import { Alert } from "react-native"

import type { SystemAlert } from "./contract"

export const systemAlert: SystemAlert = (title, message, buttons) =>
  Alert.alert(
    title,
    message,
    buttons?.map(({ isDestructive, ...button }) => ({
      ...button,
      style: isDestructive ? "destructive" : "default",
    })),
  )
