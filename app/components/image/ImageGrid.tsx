/*
 * Lays out up to three tiles: one across the full width, two side by side, or one beside a stack
 * of two. `drawTile` picks the label and the press action for each place, and `push` hands the
 * route the addresses of the whole list, not just of the tiles shown. With more than three images,
 * the last tile stands for the rest and opens `imageGallery` instead of the fullscreen route.
 */
import { observer } from "mobx-react-lite"
import { StackActions, useNavigation } from "@react-navigation/native"
import { Box } from "@/components/box/Box"
import { translate } from "@/i18n/I18nIndex"
import type { ImageSource } from "@/models/value/ImageSourceModel"
import { spacing } from "@/theme/ThemeIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { ImageTile } from "./ImageTile"

const GAP = "relatedContentMarginSm"
const TILE_COUNT = 3

type ImageGridProps = { images: readonly ImageSource[]; height: number }

/** The first images of a post; a press opens the gallery. */
export const ImageGrid = observer(({ images, height }: ImageGridProps) => {
  const navigation = useNavigation()
  // Has to stay below the hook, which must run in every render, whether there are images or not.
  if (images.length === 0) return null

  const count = images.length
  // Five images give 2; three or fewer give 0, which leaves the last tile uncovered.
  const moreCount = Math.max(0, count - TILE_COUNT)
  const push = <Name extends "imageGallery" | "imageGalleryFullscreen">(
    name: Name,
    params: Omit<AnyParamList[Name], "images">,
  ) => {
    const gallery = images.map((image) => ({ md: image.get("md").uri, xl: image.get("xl").uri }))
    navigation.dispatch(StackActions.push(name, { images: gallery, ...params }))
  }

  const drawTile = (index: number, tileHeight: number) => {
    const image = images[index]
    const isCovered = moreCount > 0 && index === TILE_COUNT - 1
    return (
      image && (
        <ImageTile
          key={index}
          image={image}
          height={tileHeight}
          contentFit={moreCount > 0 ? "cover" : undefined}
          moreCount={isCovered ? moreCount : 0}
          name={
            isCovered
              ? translate("accessibility.all-images")
              : translate("accessibility.image-of", { position: index + 1, count })
          }
          onPress={() =>
            isCovered ? push("imageGallery", {}) : push("imageGalleryFullscreen", { activeIndex: index })
          }
        />
      )
    )
  }

  // The two halves and the gap between them add up to `height`: at 180 and a gap of 8, each would
  // be 90 - 4 = 86.
  const halfHeight = height / 2 - spacing[GAP] / 2
  return (
    <Box flexDirection="row" gap={GAP}>
      <Box flex={1}>{drawTile(0, height)}</Box>
      {count > 1 && (
        <Box flex={1} gap={GAP}>
          {count === 2 ? drawTile(1, height) : [drawTile(1, halfHeight), drawTile(2, halfHeight)]}
        </Box>
      )}
    </Box>
  )
})
