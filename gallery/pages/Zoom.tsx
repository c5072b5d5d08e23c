/*
 * Swipes sideways through the sample images, each as wide as the window so that paging stops at
 * one image at a time. The content container is given full height because the images take their
 * own 100% from it.
 */
import { ScrollView } from "react-native"
import { Screen, ZoomableImage } from "@/components/ComponentsIndex"
import { WINDOW_WIDTH } from "@/theme/ThemeIndex"
import { sampleImages } from "../samples/images"

export const Zoom = () => (
  <Screen>
    <ScrollView horizontal pagingEnabled contentContainerStyle={{ height: "100%" }}>
      {sampleImages.map((image) => (
        <ZoomableImage key={image.url.xl} uri={image.url.xl} width={WINDOW_WIDTH} height="100%" />
      ))}
    </ScrollView>
  </Screen>
)
