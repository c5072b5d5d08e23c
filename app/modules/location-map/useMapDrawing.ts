import { useState } from "react"
import { useNavigation } from "@react-navigation/native"
import { DEVICE_PLATFORM } from "@/platform/device/device"
import type { Region } from "@/platform/map/contract"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"
import type { MapPin } from "./MapPin"

type Drawing = { pins: MapPin[]; key: number; region?: Region }

/**
 * Tells by a new key when the map has to be drawn anew, and where. Android's loses pins that change while its screen is
 * covered: once that is back, the map puts up those that it had, and says that it is ready.
 */
export const useMapDrawing = (pins: MapPin[]) => {
  const navigation = useNavigation()
  const [isAway, setIsAway] = useState(false)
  const [region, setRegion] = useState<Region>()
  const [drawing, setDrawing] = useState<Drawing>({ pins, key: 0 })

  if (drawing.pins !== pins)
    setDrawing(isAway ? { pins, key: drawing.key + 1, region } : { ...drawing, pins })

  useNavigationEvents("blur", () => setIsAway(DEVICE_PLATFORM === "android"))
  // A swipe towards its tab that turns back readies the map, too, and takes it away again.
  const settle = () => setIsAway((wasAway) => wasAway && !navigation.isFocused())

  return { key: drawing.key, startRegion: drawing.region, setRegion, settle }
}
