/*
 * Works out the width of the whole row beforehand, as the overlap makes it narrower than the sum
 * of its avatars. An empty list draws nothing.
 */
import { Box, type BoxProps } from "@/components/box/Box"
import { SMALL_LOGO_DIAMETER } from "@/theme/ThemeIndex"
import { Avatar, type AvatarProps } from "./Avatar"
import { AVATAR_GROUP_BORDER_WIDTH } from "./avatarLayout"

const OVERLAP = 0.25

export type AvatarGroupProps = Omit<BoxProps, "children"> & { avatars: readonly AvatarProps[]; size?: number }

/** Avatars in a row, each over the right quarter of the one before it. */
export const AvatarGroup = ({ avatars, size = SMALL_LOGO_DIAMETER, ...rest }: AvatarGroupProps) => {
  if (avatars.length === 0) return null

  // Three avatars of 40 overlap by 10 each, so the row is 3 * 40 - 2 * 10 = 100 wide. An avatar's
  // own `size` would win over the group's and no longer fit this sum.
  const overlap = OVERLAP * size
  return (
    <Box
      flexDirection="row"
      width={avatars.length * size - (avatars.length - 1) * overlap}
      height={size}
      overflow="hidden"
      {...rest}
    >
      {avatars.map((avatar, index) => (
        <Box key={index} style={index > 0 && { marginLeft: -overlap }}>
          <Avatar size={size} borderWidth={AVATAR_GROUP_BORDER_WIDTH} {...avatar} />
        </Box>
      ))}
    </Box>
  )
}
