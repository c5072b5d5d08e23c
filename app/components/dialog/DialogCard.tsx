import { StyleSheet, View } from "react-native"
import { FadeIn, FadeInDown, FadeOut, FadeOutDown } from "react-native-reanimated"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { Box } from "@/components/box/Box"
import { Pressable } from "@/components/pressable/Pressable"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { translate } from "@/i18n/I18nIndex"
import { KeyboardAvoidingBox } from "@/platform/keyboard/KeyboardAvoidingBox"
import { useOverlayFocus } from "@/platform/overlayFocus/useOverlayFocus"
import { timings } from "@/theme/ThemeIndex"
import type { DialogProps } from "./Dialog"

const overlayTransitions = {
  entering: detailSectionTransition(FadeIn),
  exiting: detailSectionTransition(FadeOut)?.duration(timings.bambi),
}
const cardTransitions = {
  entering: detailSectionTransition(FadeInDown),
  exiting: detailSectionTransition(FadeOutDown)?.duration(timings.bambi),
}

export const DialogCard = ({
  onDismiss,
  avoidKeyboard = false,
  "aria-label": label,
  ...card
}: Omit<DialogProps, "disableModal" | "recordContext">) => {
  const focusRef = useOverlayFocus(onDismiss)
  const Container = avoidKeyboard ? KeyboardAvoidingBox : View
  return (
    <Box ref={focusRef} role="dialog" aria-modal aria-label={label} style={StyleSheet.absoluteFill}>
      <AnimatedBox {...overlayTransitions} flex={1} justifyContent="center" backgroundColor="overlay">
        <Pressable
          aria-label={translate("accessibility.close")}
          tabIndex={-1}
          onPress={onDismiss}
          style={StyleSheet.absoluteFill}
        />
        <Container style={styles.container}>
          <AnimatedBox
            {...cardTransitions}
            marginHorizontal="screenPadding"
            paddingHorizontal="containerPaddingMd"
            paddingVertical="containerPaddingXl"
            backgroundColor="background"
            borderRadius="s"
            {...card}
          />
        </Container>
      </AnimatedBox>
    </Box>
  )
}

const styles = StyleSheet.create({
  container: { flex: 1, justifyContent: "center", pointerEvents: "box-none" },
})
