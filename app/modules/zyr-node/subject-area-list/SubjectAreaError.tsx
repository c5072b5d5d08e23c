/*
 * Shows a message as an alert that can fade in and out, and draws nothing when the message is
 * missing or empty.
 */
import { FadeIn, FadeOut } from "react-native-reanimated"
import { AnimatedBox, Text } from "@/components/ComponentsIndex"
import type { AnimatedBoxProps } from "@/components/box/AnimatedBox"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { timings } from "@/theme/ThemeIndex"

/**
 * Made once for the module, not on each render. `detailSectionTransition` may give nothing, and
 * then no animation is set.
 */
const entering = detailSectionTransition(FadeIn)?.duration(timings.hypersonic)
const exiting = detailSectionTransition(FadeOut)?.duration(timings.hypersonic)

/** What is wrong with the choice of subject areas as a whole. */
export const SubjectAreaError = ({ message, ...rest }: AnimatedBoxProps & { message?: string }) =>
  message ? (
    <AnimatedBox entering={entering} exiting={exiting} {...rest}>
      <Text role="alert" text={message} variant="bodySm" color="textAlert" numberOfLines={2} />
    </AnimatedBox>
  ) : null
