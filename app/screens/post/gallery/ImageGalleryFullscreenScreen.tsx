import { useNavigation } from "@react-navigation/native"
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
  if (images.length === 0) return null

  return (
    <GalleryScreen onDismiss={() => navigation.goBack()} onShowGrid={() => push("imageGallery", { images })}>
      <HorizontalList
        data={images}
        keyExtractor={(_, index) => String(index)}
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        initialScrollIndex={activeIndex}
        getItemLayout={getPage}
        contentContainerStyle={{ paddingBottom: tabBarCompensation }}
        renderItem={({ item }) => <ZoomableImage uri={item.xl} width={WINDOW_WIDTH} height="100%" />}
      />
    </GalleryScreen>
  )
}
