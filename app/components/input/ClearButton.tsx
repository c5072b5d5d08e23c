/*
 * An icon button that fades in when its parent mounts it and out when it is removed.
 */
import { FadeIn, FadeOut } from "react-native-reanimated"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { IconButton } from "@/components/button/IconButton"
import { translate } from "@/i18n/I18nIndex"
import { timings } from "@/theme/ThemeIndex"
import { returnFocusToField } from "./fieldFocus"

const HIT_SLOP = 12

export const ClearButton = ({ onClear }: { onClear: () => void }) => (
  <AnimatedBox
    entering={FadeIn.duration(timings.lightspeed)}
    exiting={FadeOut.duration(timings.lightspeed)}
    marginLeft="relatedContentMargin"
  >
    <IconButton
      name="x-circle"
      aria-label={translate("accessibility.clear")}
      hitSlop={HIT_SLOP}
      onPress={(event) => {
        // Comes before the clearing: once the text is gone, the parent may remove this button, and
        // the focus would go with it.
        returnFocusToField(event)
        onClear()
      }}
    />
  </AnimatedBox>
)
