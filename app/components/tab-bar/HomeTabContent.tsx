/*
 * Draws the home tab's round button, a logomark in a circle whose border and fill follow the
 * focus. Half the side as the radius, 54 / 2 = 27, turns the square box into a circle.
 */
import { memo } from "react"
import { Box } from "@/components/box/Box"
import { Image } from "@/components/image/Image"
import logomark from "../../../assets/images/kivo-logomark.png"
import { TAB_BAR_HOME_BUTTON_HEIGHT } from "./tabBarStyles"

/**
 * It takes no props, so `memo` keeps the image from rendering again when the focus changes the
 * circle around it.
 */
const Logomark = memo(() => <Image source={logomark} width={36} height={36} />)
Logomark.displayName = "Logomark"

export const HomeTabContent = ({ isFocused }: { isFocused: boolean }) => (
  <Box
    width={TAB_BAR_HOME_BUTTON_HEIGHT}
    height={TAB_BAR_HOME_BUTTON_HEIGHT}
    alignItems="center"
    justifyContent="center"
    borderWidth={1}
    borderColor={isFocused ? "tabItemCircleBackgroundSelected" : "accentPrimary"}
    backgroundColor={isFocused ? "tabItemCircleBackgroundSelected" : "tabItemCircleBackground"}
    style={{ borderRadius: TAB_BAR_HOME_BUTTON_HEIGHT / 2 }}
  >
    <Logomark />
  </Box>
)
