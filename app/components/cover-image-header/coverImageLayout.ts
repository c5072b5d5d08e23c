import { StyleSheet } from "react-native"
import { STATUS_BAR_HEIGHT } from "@/theme/ThemeIndex"

/** The height of the collapsed header, below the status bar and with it. */
export const COVER_IMG_HEADER_HEIGHT = 80
export const COVER_IMG_HEADER_HEIGHT_WITH_PADDING = COVER_IMG_HEADER_HEIGHT + STATUS_BAR_HEIGHT

export const AVATAR_MAX_SIZE = 80
export const AVATAR_MIN_SIZE = 50
export const AVATAR_SIZE_DIFF = AVATAR_MAX_SIZE - AVATAR_MIN_SIZE
/** The avatar's scale once the cover has collapsed. */
export const AVATAR_SCALE = AVATAR_MIN_SIZE / AVATAR_MAX_SIZE

export const CAMERA_ICON_SIZE = 31
export const CAMERA_ICON_MINI_SIZE = CAMERA_ICON_SIZE * AVATAR_SCALE

export const styles = StyleSheet.create({
  bar: { marginTop: STATUS_BAR_HEIGHT, paddingHorizontal: 12 },
  cameraBadge: { borderRadius: CAMERA_ICON_SIZE / 2 },
  cameraBadgeMini: { borderRadius: CAMERA_ICON_MINI_SIZE / 2 },
})
