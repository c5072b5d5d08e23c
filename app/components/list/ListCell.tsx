import { useState } from "react"
import Animated, { FadeInDown } from "react-native-reanimated"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { timings } from "@/theme/ThemeIndex"
import { getCascadeDelay } from "./cascade"
import type { ListCellProps } from "./ListCellProps"

const getEntrance = (index: number) =>
  detailSectionTransition(FadeInDown)?.duration(timings.bambi).delay(getCascadeDelay(index))

/** Rises into place when it is created; later it is reused for other items. */
export const ListCell = ({ index, ...rest }: ListCellProps) => {
  const [entrance] = useState(() => getEntrance(index))
  return <Animated.View entering={entrance} {...rest} />
}
