/*
 * Shows which over-the-air update the app is running, as the updates hook reports it. Fields
 * without a value get "none" or "unknown" in their place, while the two launch flags are printed
 * as they are.
 */
import { Box, Text } from "@/components/ComponentsIndex"
import { useUpdates } from "@/platform/updates/updates"

export const RunningUpdate = () => {
  const update = useUpdates().currentlyRunning
  return (
    <Box>
      <Text variant="bodyMdBold" text="Over-the-air update" />
      <Text selectable text={`Update id: ${update.updateId ?? "none"}`} />
      <Text text={`Created at: ${update.createdAt?.toLocaleString() ?? "unknown"}`} />
      <Text text={`Runtime version: ${update.runtimeVersion ?? "unknown"}`} />
      <Text text={`Channel: ${update.channel ?? "none"}`} />
      <Text text={`Is embedded launch: ${update.isEmbeddedLaunch}`} />
      <Text text={`Is emergency launch: ${update.isEmergencyLaunch}`} />
    </Box>
  )
}
