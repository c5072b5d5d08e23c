import { colors } from "@/theme/ThemeIndex"

// Two colours, so that it stands out from dark and light surroundings alike.
const ring = document.createElement("style")
ring.textContent = `[tabindex="0"]:focus-visible, a:focus-visible {
  outline: 2px solid ${colors.background} !important;
  box-shadow: 0 0 0 4px ${colors.accentSecondary} !important;
}`
document.head.append(ring)
