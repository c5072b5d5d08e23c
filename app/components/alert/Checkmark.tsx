/*
 * Draws a check inside a ring. The radius is half of `SIZE`, 22.5 for 45, and a caller's `style`
 * comes after it and can replace it.
 */
import { Box, type BoxProps } from "@/components/box/Box"
import { Icon } from "@/components/icon/Icon"

const SIZE = 45

/** The mark of a success. */
export const Checkmark = ({ style, ...rest }: Omit<BoxProps, "children">) => (
  <Box
    width={SIZE}
    height={SIZE}
    alignItems="center"
    justifyContent="center"
    borderWidth={4}
    borderColor="successBannerIcon"
    {...rest}
    style={[{ borderRadius: SIZE / 2 }, style]}
  >
    <Icon name="check" size={22} color="successBannerIcon" />
  </Box>
)
