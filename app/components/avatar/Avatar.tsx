/*
 * Draws a disc that holds a picture, failing that a placeholder, and failing both just its
 * background. The choice rests on whether `source` is given, not on whether the picture loads.
 */
import { Box, type BoxProps } from "@/components/box/Box"
import { Image, type ImageProps } from "@/components/image/Image"
import type { AvatarFallback } from "./AvatarFallback"
import { DEFAULT_AVATAR_SIZE, DEFULT_BORDER_WIDTH } from "./avatarLayout"
import { AvatarPlaceholder } from "./AvatarPlaceholder"

export type AvatarProps = Omit<BoxProps, "children"> & {
  /** The diameter, border included. */
  size?: number
  source?: ImageProps["source"]
  fallback?: AvatarFallback
  borderWidth?: number
  /**
   * Goes to the picture only; the placeholder has no use for it.
   */
  recyclingKey?: string
}

/** The circular picture of a person or an organisation. Whatever holds it names it to screen readers. */
export const Avatar = ({
  size = DEFAULT_AVATAR_SIZE,
  source,
  fallback,
  borderWidth = DEFULT_BORDER_WIDTH,
  recyclingKey,
  style,
  ...rest
}: AvatarProps) => {
  // The border lies inside `size`, so the content gives up its width on both sides: 40 with a
  // border of 1 leaves 38.
  const innerSize = size - 2 * borderWidth
  return (
    <Box
      width={size}
      height={size}
      alignItems="center"
      justifyContent="center"
      overflow="hidden"
      backgroundColor="avatarBackground"
      borderWidth={borderWidth}
      borderColor="avatarBorder"
      {...rest}
      style={[{ borderRadius: size / 2 }, style]}
    >
      {source ? (
        <Image aria-hidden source={source} width={innerSize} height={innerSize} recyclingKey={recyclingKey} />
      ) : (
        fallback && <AvatarPlaceholder fallback={fallback} size={innerSize} />
      )}
    </Box>
  )
}
