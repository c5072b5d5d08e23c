/*
 * Frames the header: children centred on a gradient, with a back button at the right top. The
 * order of the layers matters, as later ones lie on top: TapFeedback covers the gradient, and the
 * button comes after it so that it can still be pressed.
 */
import type { PropsWithChildren } from "react"
import { useWindowDimensions } from "react-native"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { LinearGradient } from "expo-linear-gradient"
import { BackButton } from "@/components/button/BackButton"
import { Box } from "@/components/ComponentsIndex"
import { limitHeight } from "@/components/image/limitHeight"
import { flexStyles, spacing } from "@/theme/ThemeIndex"
import type { HeaderGradient } from "./gradients"
import { TapFeedback } from "./TapFeedback"

/**
 * A window 390 wide gives 390 * 10 / 9, about 433, as the height that limitHeight is asked for.
 */
const HEIGHT_BY_WIDTH = 10 / 9

type Props = PropsWithChildren<{ gradient: HeaderGradient; hasConfetti?: boolean }>

export const ConsumeOfferFeedbackHeaderContainer = ({ gradient, hasConfetti = false, children }: Props) => {
  const window = useWindowDimensions()
  const { top } = useSafeAreaInsets()
  // Overflow is hidden because a burst of confetti is as wide as the window and would otherwise
  // spill over the details below.
  return (
    <Box height={limitHeight(window.width * HEIGHT_BY_WIDTH, window)} overflow="hidden">
      <LinearGradient {...gradient} style={flexStyles.flex}>
        <Box
          role="alert"
          flex={1}
          alignItems="center"
          justifyContent="center"
          gap="contentMarginXs"
          paddingHorizontal="screenPadding"
        >
          {children}
        </Box>
      </LinearGradient>
      {hasConfetti && <TapFeedback />}
      <Box position="absolute" right={spacing.screenPadding} top={top + spacing.screenPadding}>
        <BackButton modal />
      </Box>
    </Box>
  )
}
