import { Image } from "@/components/ComponentsIndex"
import { AnimatedPressable } from "@/components/pressable/AnimatedPressable"
import type { PressableProps } from "@/components/pressable/Pressable"
import { useFeedback } from "@/hooks/HooksIndex"
import { spacing, WINDOW_WIDTH } from "@/theme/ThemeIndex"
import type { GalleryImage } from "@/utils/navigation/routes"

export const COLUMN_COUNT = 4
const WIDTH = (WINDOW_WIDTH - (COLUMN_COUNT - 1) * spacing.relatedContentMargin) / COLUMN_COUNT
const HEIGHT = 84

type GridItemProps = Pick<PressableProps, "aria-label" | "onPress"> & { item: GalleryImage }

export const GridItem = ({ item, ...rest }: GridItemProps) => {
  const { feedback, ...pressHandlers } = useFeedback()
  return (
    <AnimatedPressable {...rest} {...pressHandlers} style={feedback}>
      <Image source={item.md} width={WIDTH} height={HEIGHT} />
    </AnimatedPressable>
  )
}
