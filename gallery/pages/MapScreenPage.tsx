/*
 * Renders the map screen with hand-made route params in place of a real navigation.
 */
import { MapScreen } from "@/screens/ScreensIndex"
import { offices } from "../samples/offices"

/**
 * The end index is left out, so this takes at most six offices, those at indexes 3 to 8.
 */
const locations = offices.slice(3, 9).map(({ name, coordinates }) => ({ label: name, coordinates }))

export const MapScreenPage = () => (
  <MapScreen route={{ params: { headerText: "Locations", locations, showQVHunt: true } }} />
)
