/*
 * Wraps an onboarding page in a scroller that keeps fields clear of the keyboard. The back button
 * stands outside the scroller, so it stays put, and is left out without onBack.
 */
import type { PropsWithChildren } from "react"
import { StyleSheet } from "react-native"
import { Box } from "@/components/ComponentsIndex"
import { BackButton } from "@/modules/ModulesIndex"
import { KeyboardAwareScroller } from "@/platform/keyboard/KeyboardAwareScroller"
import { spacing } from "@/theme/ThemeIndex"
import { useStepInsets } from "./useStepInsets"

type ScrollingStepProps = PropsWithChildren<{ onBack?: () => void }>

/** A page of fields, which stay clear of the keyboard. */
export const ScrollingStep = ({ onBack, children }: ScrollingStepProps) => {
  const insets = useStepInsets()
  return (
    <Box flex={1}>
      {onBack && <BackButton onPress={onBack} />}
      <KeyboardAwareScroller
        bounces={false}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, insets]}
      >
        {children}
      </KeyboardAwareScroller>
    </Box>
  )
}

/**
 * flexGrow lets a short page fill the height. The insets add only top and bottom padding, so the
 * horizontal one remains.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: spacing.screenPadding },
})
