/*
 * Shows images as pages as wide as the window, starting at the index from the route, with a button
 * that leads to the grid. The space for the pages is measured first, and the list mounts only
 * after that, as each image needs a height in numbers.
 */
import { useNavigation } from "@react-navigation/native"
import { useCallback, useState } from "react"
import { useWindowDimensions } from "react-native"
import { Box } from "@/components/ComponentsIndex"
import { ZoomableImage } from "@/components/image/ZoomableImage"
import { useTabBarContext } from "@/hooks/HooksIndex"
import { HorizontalList } from "@/platform/horizontalList/HorizontalList"
import type { AnyParamList } from "@/utils/navigation/routes"
import { usePush } from "@/utils/navigation/usePush"
import { GalleryScreen } from "./GalleryScreen"

type ImageGalleryFullscreenScreenProps = { route: { params: AnyParamList["imageGalleryFullscreen"] } }

/** A post's images one by one, to swipe through and zoom into. */
export const ImageGalleryFullscreenScreen = ({ route }: ImageGalleryFullscreenScreenProps) => {
  const { images, activeIndex } = route.params
  const navigation = useNavigation()
  const push = usePush()
  const { tabBarCompensation } = useTabBarContext()
  const { width } = useWindowDimensions()
  // Stays 0 until the box has been laid out, which holds the list back.
  const [height, setHeight] = useState(0)
  // The place of a page follows from its index alone: at a width of 390, index 2 starts at 780. So
  // the list can start at an image without measuring those before it.
  const getPage = useCallback(
    (_: unknown, index: number) => ({ index, length: width, offset: index * width }),
    [width],
  )
  // Hooks have to run in the same order on each render, so this exit comes after the last of them.
  if (images.length === 0) return null

  return (
    <GalleryScreen onDismiss={() => navigation.goBack()} onShowGrid={() => push("imageGallery", { images })}>
      <Box flex={1} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        {height > 0 && (
          <HorizontalList
            data={images}
            keyExtractor={(_, index) => String(index)}
            pagingEnabled
            showsHorizontalScrollIndicator={false}
            initialScrollIndex={activeIndex}
            getItemLayout={getPage}
            renderItem={({ item }) => (
              <ZoomableImage uri={item.xl} width={width} height={height - tabBarCompensation} />
            )}
          />
        )}
      </Box>
    </GalleryScreen>
  )
}
