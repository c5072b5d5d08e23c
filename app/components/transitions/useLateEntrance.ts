import { useState } from "react"
import { FadeInDown } from "react-native-reanimated"

import { detailSectionTransition } from "./detailSectionTransition"

/** How sections appear that weren't there yet when their screen opened. */
export const useLateEntrance = (isThere: boolean) => {
  const [wasThere] = useState(isThere)
  return detailSectionTransition(FadeInDown, !wasThere)
}
