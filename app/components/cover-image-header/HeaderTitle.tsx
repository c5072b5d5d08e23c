import { useAnimatedReaction, type SharedValue } from "react-native-reanimated"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { Text } from "@/components/text/Text"
import { useCoverImageContext } from "./CoverImageContext"
import type { FadeRange } from "./getCoverGeometry"
import { type MeasurableRef, useFadeRange } from "./useFadeRange"
import { useFadeStyle } from "./useFadeStyle"

/** The bar has no room for more; the content shows both texts at their full size. */
const MAX_TEXT_SCALE = 1.3

export type HeaderTitleProps = {
  title?: string
  /** The title within the content. It fades into the bar as it slides under it. */
  titleRef?: MeasurableRef
  subtitle?: string
  subtitleRef?: MeasurableRef
  /** Set to the offset at which both have fully faded in. */
  finalThreshold?: SharedValue<number>
}

export const HeaderTitle = ({
  title,
  titleRef,
  subtitle,
  subtitleRef,
  finalThreshold,
  headerRef,
  defaultRange,
}: HeaderTitleProps & { headerRef: MeasurableRef; defaultRange: FadeRange }) => {
  const { scrollProgress } = useCoverImageContext()
  const common = { headerRef, defaultRange, scrollProgress }
  const titleRange = useFadeRange({ ...common, textRef: titleRef })
  const subtitleRange = useFadeRange({ ...common, textRef: subtitleRef })
  const titleFade = useFadeStyle(scrollProgress, titleRange)
  const subtitleFade = useFadeStyle(scrollProgress, subtitleRange)

  const hasSubtitle = Boolean(subtitle)
  useAnimatedReaction(
    () => (hasSubtitle ? Math.max(titleRange.value[1], subtitleRange.value[1]) : titleRange.value[1]),
    (end) => finalThreshold?.set(end),
    [hasSubtitle, finalThreshold],
  )

  // The content has both texts already.
  return (
    <>
      <AnimatedBox aria-hidden pointerEvents="none" style={titleFade}>
        <Text
          text={title}
          variant="bodyLgBoldTemp"
          color="textLight"
          numberOfLines={hasSubtitle ? 1 : 2}
          adjustsFontSizeToFit
          minimumFontScale={0.8}
          maxFontSizeMultiplier={MAX_TEXT_SCALE}
        />
      </AnimatedBox>
      {hasSubtitle && (
        <AnimatedBox aria-hidden pointerEvents="none" style={subtitleFade}>
          <Text
            text={subtitle}
            variant="bodySm"
            color="textLight"
            numberOfLines={1}
            maxFontSizeMultiplier={MAX_TEXT_SCALE}
          />
        </AnimatedBox>
      )}
    </>
  )
}
