import Animated, { FadeInDown } from "react-native-reanimated"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { timings } from "@/theme/ThemeIndex"
import type { ListCellProps } from "./ListCellProps"
import { useEntrance } from "./useEntrance"

const createEntrance = (delay: number) =>
  detailSectionTransition(FadeInDown)?.duration(timings.bambi).delay(delay)

/** Rises into place when it is created; later it is reused for other items. */
export const ListCell = ({ index, ...rest }: ListCellProps) => {
  const entrance = useEntrance(index, createEntrance)
  return <Animated.View entering={entrance} {...rest} />
}
