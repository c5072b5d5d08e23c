/*
 * Puts a round logo at a fixed place on the map. A press sets the store's `qvHunt` to "found",
 * which opens QVHuntCelebrationScreen above the rest, and logs the find.
 */
import { memo } from "react"
import { Image } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { map } from "@/platform/map/map"
import { logger } from "@/utils/logger/LoggerIndex"

const COORDINATE = { latitude: 41.4036993, longitude: 2.1740391 }
/**
 * As fractions of the marker's size, so the logo's middle lies on the coordinate.
 */
const CENTRE = { x: 0.5, y: 0.5 }
const NO_OFFSET = { x: 0, y: 0 }
const DIAMETER = 25
const logo = require("../../../assets/images/qv-logo.png")

/**
 * Takes no props, so `memo` spares it when the marker renders again. Half of 25 as the radius
 * makes a circle.
 */
const Logo = memo(() => (
  <Image source={logo} width={DIAMETER} height={DIAMETER} style={{ borderRadius: DIAMETER / 2 }} />
))
Logo.displayName = "Logo"

/** The partner's hidden logo. Who finds it starts the celebration. */
export const QVMarker = () => {
  const { uiStore } = useStores()
  return (
    <map.Marker
      accessibilityLabel="Quovista"
      anchor={CENTRE}
      centerOffset={NO_OFFSET}
      coordinate={COORDINATE}
      onPress={(event) => {
        // Keeps the press from travelling on to handlers further out.
        event.stopPropagation()
        uiStore.easterEggs.setProp("qvHunt", "found")
        logger.record({ type: "engagement", action: "opn", element: "map_mrk", target: "egg_qv" })
      }}
    >
      <Logo />
    </map.Marker>
  )
}
