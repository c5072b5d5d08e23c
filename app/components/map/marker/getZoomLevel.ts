import { Dimensions } from "react-native"
import type { Region } from "@/platform/map/contract"

const TILE_SIZE = 256

/** The zoom that decides whether labels are legible. */
export const getZoomLevel = ({ longitudeDelta }: Pick<Region, "longitudeDelta">) =>
  Math.log2((360 * (Dimensions.get("window").width / TILE_SIZE)) / longitudeDelta) + 1
