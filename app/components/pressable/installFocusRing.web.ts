import { colors, TAB_BAR_HEIGHT } from "@/theme/ThemeIndex"

/** Two colours, so that it stands out from dark and light surroundings alike. */
export const installFocusRing = () => {
  const ring = document.createElement("style")
  ring.textContent = `[tabindex="0"]:focus-visible, a:focus-visible {
  outline: 2px solid ${colors.background} !important;
  box-shadow: 0 0 0 4px ${colors.accentSecondary} !important;
}
/* Bars lie over both ends of most lists: what has the focus must not come to rest beneath them. */
[tabindex="0"], a, input, textarea { scroll-margin: 80px 0 ${TAB_BAR_HEIGHT + 40}px; }`
  document.head.append(ring)
}
