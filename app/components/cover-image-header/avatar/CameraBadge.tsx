/*
 * Draws a camera icon in a bordered circle over the lower right corner of its parent, and lets
 * touches through to it.
 */
import { Box } from "@/components/box/Box"
import { Icon } from "@/components/icon/Icon"
import { AVATAR_SCALE, CAMERA_ICON_SIZE, styles } from "../coverImageLayout"

/** Marks an avatar that can be changed. */
export const CameraBadge = ({ isMini = false }: { isMini?: boolean }) => {
  // The mini factor is 50 / 80 = 0.625, which makes the badge 19.375 wide, its icon 10 and its
  // border 1.875.
  const scale = isMini ? AVATAR_SCALE : 1
  return (
    <Box
      position="absolute"
      bottom={-3 * scale}
      right={-3 * scale}
      width={CAMERA_ICON_SIZE * scale}
      height={CAMERA_ICON_SIZE * scale}
      alignItems="center"
      justifyContent="center"
      backgroundColor="icon"
      borderWidth={3 * scale}
      borderColor="background"
      pointerEvents="none"
      style={isMini ? styles.cameraBadgeMini : styles.cameraBadge}
    >
      <Icon name="camera" solid size={16 * scale} color="background" />
    </Box>
  )
}
