import { Box, Screen } from "@/components/ComponentsIndex"
import { QVHuntCelebration } from "@/modules/hunt/QVHuntCelebration"

/** A bench for one component at a time. */
export const BlankSlate = () => (
  <Screen>
    <Box flex={1} justifyContent="center" paddingHorizontal="screenPadding" gap="contentMarginLg">
      <QVHuntCelebration />
    </Box>
  </Screen>
)
