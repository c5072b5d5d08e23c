import { useNavigation } from "@react-navigation/native"
import { useState } from "react"
import { Box } from "@/components/ComponentsIndex"
import { ZoomableImage } from "@/components/image/ZoomableImage"
import { useTabBarContext } from "@/hooks/HooksIndex"
import { HorizontalList } from "@/platform/horizontalList/HorizontalList"
import { WINDOW_WIDTH } from "@/theme/ThemeIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { usePush } from "@/utils/navigation/usePush"
import { GalleryScreen } from "./GalleryScreen"

type ImageGalleryFullscreenScreenProps = { route: { params: AnyParamList["imageGalleryFullscreen"] } }

const getPage = (_: unknown, index: number) => ({
  index,
  length: WINDOW_WIDTH,
  offset: index * WINDOW_WIDTH,
})

/** A post's images one by one, to swipe through and zoom into. */
export const ImageGalleryFullscreenScreen = ({ route }: ImageGalleryFullscreenScreenProps) => {
  const { images, activeIndex } = route.params
  const navigation = useNavigation()
  const push = usePush()
  const { tabBarCompensation } = useTabBarContext()
  const [height, setHeight] = useState(0)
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
              <ZoomableImage uri={item.xl} width={WINDOW_WIDTH} height={height - tabBarCompensation} />
            )}
          />
        )}
      </Box>
    </GalleryScreen>
  )
}
