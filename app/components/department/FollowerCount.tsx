/*
 * Shows a count behind an icon, set apart by the leading space in the text, and leaves touches to
 * what lies beneath.
 */
import { Box } from "@/components/box/Box"
import { Icon } from "@/components/icon/Icon"
import { Text } from "@/components/text/Text"

export const FollowerCount = ({ count }: { count: number }) => (
  <Box flexDirection="row" alignItems="center" pointerEvents="none">
    <Icon name="user-group" size={16} />
    <Text variant="bodySm" fontSize={12} text={` ${count}`} />
  </Box>
)
