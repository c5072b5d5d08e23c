/*
 * Draws a cross inside a ring, 38 across with a radius of 19; the caller's props and style come
 * last and so win.
 */
import { Box, type BoxProps } from "@/components/box/Box"
import { Icon } from "@/components/icon/Icon"

const SIZE = 38

/** The mark of a failure. */
export const X = ({ style, ...rest }: Omit<BoxProps, "children">) => (
  <Box
    width={SIZE}
    height={SIZE}
    alignItems="center"
    justifyContent="center"
    borderWidth={2}
    borderColor="statusBarLabel"
    {...rest}
    style={[{ borderRadius: SIZE / 2 }, style]}
  >
    <Icon name="x-mark" color="statusBarLabel" />
  </Box>
)
