/*
 * Draws a greeting over a picture as wide as the window.
 */
import { useWindowDimensions } from "react-native"
import { observer } from "mobx-react-lite"
import { Box, Image, Text } from "@/components/ComponentsIndex"
import { limitHeight } from "@/components/image/limitHeight"
import { useStores } from "@/models/root-store/RootStoreIndex"
import welcomeHome from "../../../assets/images/welcome-home.png"

/**
 * Height over width: a window 360 wide gives a height of 86, and one 720 wide gives 172, before
 * limitHeight has its say.
 */
const ASPECT_RATIO = 86 / 360
const TEXT_MARGIN = 4

/** Greets the student until the feed is first refreshed. */
export const WelcomeHeader = observer(() => {
  const { hasAnnouncement, announcementStatus } = useStores().feedStore
  const window = useWindowDimensions()
  // Comes after both hooks, so hiding the header doesn't change their order.
  if (hasAnnouncement || announcementStatus === "hide") return null

  const { width } = window
  const height = limitHeight(ASPECT_RATIO * width, window)
  // The picture is taken out of the layout and drawn first, so the text lies over it, 4 above the
  // lower edge.
  return (
    <Box height={height} justifyContent="flex-end" style={{ paddingBottom: TEXT_MARGIN }}>
      <Image aria-hidden source={welcomeHome} {...{ width, height }} style={{ position: "absolute" }} />
      <Text tx="home-feed-screen.announcement" variant="bodyLgBold" textAlign="center" />
    </Box>
  )
})
