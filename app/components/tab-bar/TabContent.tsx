/*
 * Stacks a tab's icon above its label, both in the accent colour while the tab has the focus.
 */
import { Box } from "@/components/box/Box"
import { Icon } from "@/components/icon/Icon"
import { Text } from "@/components/text/Text"
import { TAB_BAR_ITEM_GAP } from "./tabBarStyles"
import type { Tab } from "./tabs"

/**
 * Without a `focusedIcon` the same icon stays, and its solid style and colour mark the focus.
 */
export const TabContent = ({ icon, focusedIcon = icon, tx, isFocused }: Tab & { isFocused: boolean }) => {
  const color = isFocused ? "accentPrimary" : "icon"
  return (
    <Box alignItems="center" gap={TAB_BAR_ITEM_GAP}>
      <Icon name={isFocused ? focusedIcon : icon} solid={isFocused} color={color} />
      <Text tx={tx} variant="bodyXs" color={color} numberOfLines={1} allowFontScaling={false} />
    </Box>
  )
}
