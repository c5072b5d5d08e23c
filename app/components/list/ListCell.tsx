import { type ComponentProps, useState } from "react"
import Animated, { FadeInDown } from "react-native-reanimated"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { timings } from "@/theme/ThemeIndex"

const CASCADE_STEP = 20
const CASCADE_LENGTH = 10

const getEntrance = (index: number) =>
  detailSectionTransition(FadeInDown)
    ?.duration(timings.bambi)
    .delay(index < CASCADE_LENGTH ? index * CASCADE_STEP : 0)

type ListCellProps = ComponentProps<typeof Animated.View> & { index: number }

/** Rises into place when it is created; later it is reused for other items. */
export const ListCell = ({ index, ...rest }: ListCellProps) => {
  const [entrance] = useState(() => getEntrance(index))
  return <Animated.View entering={entrance} {...rest} />
}
