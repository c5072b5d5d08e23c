import { Screen, ZoomableImage } from "@/components/ComponentsIndex"
import { sampleImages } from "../samples/images"

export const Zoom = () => (
  <Screen>
    <ZoomableImage uri={sampleImages[0]?.url.xl ?? ""} width="100%" height="100%" />
  </Screen>
)
