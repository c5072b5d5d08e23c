import { DEVICE_PLATFORM } from "@/platform/device/device"

/** On iOS a modal screen is a card below the status bar; elsewhere it fills the window. */
export const modalsAreCards = DEVICE_PLATFORM === "ios"
