/*
 * Shows one gallery image as a pressable tile of fixed height. The grid takes its column count
 * from here, so that the number of columns and the width of a tile agree.
 */
import { useWindowDimensions } from "react-native"
import { Image } from "@/components/ComponentsIndex"
import { AnimatedPressable } from "@/components/pressable/AnimatedPressable"
import type { PressableProps } from "@/components/pressable/Pressable"
import { useFeedback } from "@/hooks/HooksIndex"
import { spacing } from "@/theme/ThemeIndex"
import type { GalleryImage } from "@/utils/navigation/routes"

export const COLUMN_COUNT = 4
/**
 * Four columns have three gaps. If a gap were 8 and the window 360 wide, a tile would get (360 -
 * 24) / 4 = 84.
 */
const GAPS_WIDTH = (COLUMN_COUNT - 1) * spacing.relatedContentMargin
const HEIGHT = 84

type GridItemProps = Pick<PressableProps, "aria-label" | "onPress"> & { item: GalleryImage }

export const GridItem = ({ item, ...rest }: GridItemProps) => {
  const width = (useWindowDimensions().width - GAPS_WIDTH) / COLUMN_COUNT
  const { feedback, ...pressHandlers } = useFeedback()
  return (
    <AnimatedPressable {...rest} {...pressHandlers} style={feedback}>
      <Image source={item.md} width={width} height={HEIGHT} />
    </AnimatedPressable>
  )
}
