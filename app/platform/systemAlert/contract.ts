export type AlertButton = {
  text: string
  onPress?: () => void
  isCancel?: boolean
  isPreferred?: boolean
  isDestructive?: boolean
}

/** A dialog of the system's own, outside the app's design. */
export type SystemAlert = (title: string, message: string, buttons?: AlertButton[]) => void
