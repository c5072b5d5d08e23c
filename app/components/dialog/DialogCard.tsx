/*
 * Draws a dimmed overlay and, in a scroll view within it, a card above an underlay that can be
 * pressed. The dismiss callback goes two ways: to useOverlayFocus, whose result is spread on the
 * outermost box, and to the underlay's press. The overlay fades while the card also moves, each
 * with its own transitions. What is left of the props goes to the card.
 */
import { ScrollView, StyleSheet, View } from "react-native"
import { FadeIn, FadeInDown, FadeOut, FadeOutDown } from "react-native-reanimated"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { Box } from "@/components/box/Box"
import { PressableUnderlay } from "@/components/pressable/PressableUnderlay"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { translate } from "@/i18n/I18nIndex"
import { KeyboardAvoidingBox } from "@/platform/keyboard/KeyboardAvoidingBox"
import { useOverlayFocus } from "@/platform/overlayFocus/useOverlayFocus"
import { flexStyles, timings } from "@/theme/ThemeIndex"
import type { DialogProps } from "./Dialog"

/**
 * The optional call is needed because detailSectionTransition may give nothing, and then there is
 * no exit animation to set a duration on.
 */
const overlayTransitions = {
  entering: detailSectionTransition(FadeIn),
  exiting: detailSectionTransition(FadeOut)?.duration(timings.bambi),
}
const cardTransitions = {
  entering: detailSectionTransition(FadeInDown),
  exiting: detailSectionTransition(FadeOutDown)?.duration(timings.bambi),
}

/**
 * The card's props are spread after its defaults, so a caller's padding, margin or background
 * replaces them; the dialog's content arrives among them as children.
 */
export const DialogCard = ({
  onDismiss,
  avoidKeyboard = false,
  "aria-label": label,
  ...card
}: Omit<DialogProps, "disableModal" | "recordContext">) => {
  const dialog = useOverlayFocus(onDismiss)
  const Container = avoidKeyboard ? KeyboardAvoidingBox : View
  return (
    <Box {...dialog} aria-label={label} style={StyleSheet.absoluteFill}>
      <AnimatedBox {...overlayTransitions} flex={1} backgroundColor="overlay">
        <Container style={flexStyles.flex}>
          {/* Large texts may need more room than the screen has. */}
          <ScrollView
            keyboardShouldPersistTaps="handled"
            alwaysBounceVertical={false}
            contentContainerStyle={styles.content}
          >
            <PressableUnderlay
              aria-label={translate("accessibility.close")}
              tabIndex={-1}
              onPress={onDismiss}
            />
            <AnimatedBox
              {...cardTransitions}
              marginHorizontal="screenPadding"
              paddingHorizontal="containerPaddingMd"
              paddingVertical="containerPaddingXl"
              backgroundColor="background"
              borderRadius="s"
              {...card}
            />
          </ScrollView>
        </Container>
      </AnimatedBox>
    </Box>
  )
}

/**
 * Growing to the scroll view's height is what centres a short card; a taller one extends the
 * content and scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: "center" },
})
