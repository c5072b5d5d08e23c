/*
 * Shows a logo cut to a circle: the radius is half the size, 12 for the default 24, and the hidden
 * overflow clips the image.
 */
import { Box, type BoxProps } from "@/components/box/Box"
import { Image } from "@/components/image/Image"

type MembershipLogoProps = Omit<BoxProps, "children"> & {
  logoUrl: string
  size?: number
  recyclingKey?: string
}

/**
 * The caller's `style` comes last and can override the size.
 */
export const MembershipLogo = ({ logoUrl, size = 24, recyclingKey, style, ...rest }: MembershipLogoProps) => (
  <Box
    backgroundColor="avatarBackground"
    borderWidth={1}
    borderColor="avatarBorder"
    overflow="hidden"
    {...rest}
    style={[{ width: size, height: size, borderRadius: size / 2 }, style]}
  >
    <Image aria-hidden source={logoUrl} recyclingKey={recyclingKey} flex={1} />
  </Box>
)
