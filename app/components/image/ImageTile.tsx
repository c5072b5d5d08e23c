/*
 * Draws one pressable image that fills its tile, with a `+n` layer across it when some images have
 * no tile. The caller supplies the press action and the spoken name.
 */
import type { ComponentProps } from "react"
import { StyleSheet } from "react-native"
import { Box } from "@/components/box/Box"
import { Pressable } from "@/components/pressable/Pressable"
import { Text } from "@/components/text/Text"
import type { ImageSource } from "@/models/value/ImageSourceModel"
import { Image } from "./Image"

type ImageTileProps = {
  image: ImageSource
  height: number
  contentFit?: ComponentProps<typeof Image>["contentFit"]
  /** The number of images that have no tile: it covers this one. */
  moreCount?: number
  /**
   * Spoken for the whole tile, as the picture inside has an empty label.
   */
  name: string
  onPress: () => void
}

/**
 * The address as `recyclingKey` changes with the image, so a tile reused for another one drops the
 * old picture instead of showing it until the new one has loaded.
 */
export const ImageTile = ({ image, height, contentFit, moreCount = 0, name, onPress }: ImageTileProps) => (
  <Pressable aria-label={name} height={height} onPress={onPress}>
    <Image
      source={image.get("md")}
      recyclingKey={image.get("md").uri}
      contentFit={contentFit}
      width="100%"
      height="100%"
      borderRadius="xs"
    />
    {moreCount > 0 && (
      <Box
        alignItems="center"
        justifyContent="center"
        backgroundColor="backdrop"
        borderRadius="xs"
        zIndex="saturn"
        style={StyleSheet.absoluteFill}
      >
        <Text variant="bodyMdBold" color="textLight" text={`+${moreCount}`} />
      </Box>
    )}
  </Pressable>
)
