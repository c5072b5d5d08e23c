/*
 * Picks the theme colours of a follow button: background and label change once it is toggled, the
 * border stays the same.
 */
import type { ReColor } from "@/theme/ThemeIndex"

type FollowButtonColors = { backgroundColor: ReColor; borderColor: ReColor; labelColor: ReColor }

export const useFollowButtonColors = ({ toggled }: { toggled: boolean }): FollowButtonColors => ({
  backgroundColor: toggled ? "buttonFollowPrimaryBackgroundToggled" : "buttonFollowPrimaryBackground",
  borderColor: "buttonFollowPrimaryBorder",
  labelColor: toggled ? "buttonFollowPrimaryLabelToggled" : "buttonFollowPrimaryLabel",
})
