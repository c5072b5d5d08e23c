/*
 * Shows what to do once the mail has been asked for. The back button and the sign-in button share
 * one callback to the landing page, so neither is a plain step back to the form that asked for the
 * mail.
 */
import { Box, Button, Text } from "@/components/ComponentsIndex"
import { BackButton, OnboardingScreen } from "@/modules/ModulesIndex"
import { useGoToLandingPage } from "../../onboarding/useGoToLandingPage"

/** Tells that the mail is on its way. */
export const ResetPasswordPending = () => {
  const goToLandingPage = useGoToLandingPage()

  return (
    <OnboardingScreen>
      <BackButton onPress={goToLandingPage} />
      <Box gap="contentMarginMd">
        <Text
          role="heading"
          tx="onboarding.reset-password.pending.title"
          variant="titleMd"
          color="textPrimary"
        />
        <Text tx="onboarding.reset-password.pending.instructions" variant="bodyMd" color="textPrimary" />
        <Button tx="button.signin" onPress={goToLandingPage} />
      </Box>
    </OnboardingScreen>
  )
}
