/*
 * Picks the connect button's background and label colours from one flag, so that the two change
 * together; it holds no state.
 */
import type { ReColor } from "@/theme/ThemeIndex"

type ConnectButtonColors = { backgroundColor: ReColor; labelColor: ReColor }

export const useConnectButtonColors = ({ toggled }: { toggled: boolean }): ConnectButtonColors => ({
  backgroundColor: toggled ? "buttonConnectBackgroundToggled" : "buttonConnectBackground",
  labelColor: toggled ? "buttonConnectLabelToggled" : "buttonConnectLabel",
})
