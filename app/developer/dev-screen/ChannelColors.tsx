import { Box, Text } from "@/components/ComponentsIndex"

const channels = [
  ["appEnvIndicatorDevelopment", "development"],
  ["appEnvIndicatorTesting", "testing"],
  ["appEnvIndicatorStaging", "staging"],
  ["appEnvIndicatorProduction", "production"],
] as const

/** What the ring at the top of the app tells by its colour. */
export const ChannelColors = () => (
  <Box>
    <Text variant="bodyMdBold" text="App env indicator color codes" />
    {channels.map(([color, channel]) => (
      <Box key={channel} flexDirection="row" alignItems="center">
        <Box width={20} height={20} margin="xs" marginTop={undefined} backgroundColor={color} />
        <Text text={channel} />
      </Box>
    ))}
  </Box>
)
