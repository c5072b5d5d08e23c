import type { Region } from "@/platform/map/contract"
import { WINDOW_WIDTH } from "@/theme/ThemeIndex"

const TILE_SIZE = 256

/** The zoom that decides whether labels are legible. */
export const getZoomLevel = ({ longitudeDelta }: Pick<Region, "longitudeDelta">) =>
  Math.log2((360 * (WINDOW_WIDTH / TILE_SIZE)) / longitudeDelta) + 1
