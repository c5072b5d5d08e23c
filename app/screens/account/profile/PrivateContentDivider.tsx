import { memo } from "react"
import { Badge, Box, Separator } from "@/components/ComponentsIndex"

/** Below it stands what others don't see of a profile. */
export const PrivateContentDivider = memo(() => (
  <Box flexDirection="row" alignItems="center" gap="relatedContentMargin">
    <Box flex={1}>
      <Separator />
    </Box>
    <Badge variant="tertiary" labelTx="profile-screen.private-content-divider" />
    <Box flex={1}>
      <Separator />
    </Box>
  </Box>
))
PrivateContentDivider.displayName = "PrivateContentDivider"
