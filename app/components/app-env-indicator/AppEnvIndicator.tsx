/*
 * Draws a dot inside a ring, coloured by the build's flags, over whatever lies at the top left. It
 * takes no touches, so what lies beneath can still be pressed.
 */
import { Box } from "@/components/box/Box"
import type { ReColor } from "@/theme/ThemeIndex"

/**
 * The first flag that is set wins, so the order matters if a build sets several.
 */
const getChannelColor = (): ReColor => {
  if (__DEVELOPMENT__) return "appEnvIndicatorDevelopment"
  if (__TESTING__) return "appEnvIndicatorTesting"
  if (__STAGING__) return "appEnvIndicatorStaging"
  return "appEnvIndicatorProduction"
}

/** A small ring at the top that marks every build but the production one. */
export const AppEnvIndicator = () => {
  if (__PRODUCTION__) return null

  const color = getChannelColor()
  return (
    <Box
      position="absolute"
      top={9}
      left={97}
      width={7}
      height={7}
      borderWidth={1}
      borderColor={color}
      alignItems="center"
      justifyContent="center"
      pointerEvents="none"
      style={{ borderRadius: 3.5 }}
    >
      <Box width={3} height={3} backgroundColor={color} style={{ borderRadius: 1.5 }} />
    </Box>
  )
}
