/*
 * Lays out the start for signed-out users: wordmark, sign-in form, signup, language and terms. The
 * sign-in form is folded away at first, and one button both opens and submits it. The outcome
 * comes from the form's hook and goes to the surrounding screen, while another hook navigates on
 * when a step is left to do.
 */
import { useNavigation } from "@react-navigation/native"
import { useState } from "react"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { observer } from "mobx-react-lite"
import { Box, Button, Expandable, Pressable, Text } from "@/components/ComponentsIndex"
import { LanguagePicker, OnboardingScreen, TermsAndConditions } from "@/modules/ModulesIndex"
import { spacing } from "@/theme/ThemeIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"
import { KivoOrange } from "./KivoOrange"
import { useNextSignedOutScreen } from "./useNextSignedOutScreen"
import { useSignInForm } from "./useSignInForm"

/** The first screen of whoever is signed out. */
export const LandingPage = observer(() => {
  const navigation = useNavigation()
  const { authService } = useStores()
  const { bottom } = useSafeAreaInsets()
  // The status and error are read from a MobX computed in this call, so the component has to stay
  // an observer to follow them. SignInForm is a component made by the hook, which memoizes it: a
  // new one at each render would remount the fields.
  const { SignInForm, submit, signInStatus, signInError } = useSignInForm()
  // The first press of the button sets this, and later ones submit. Nothing here sets it back, so
  // the form stays open once it has been unfolded.
  const [signingIn, setSigningIn] = useState(false)
  useNextSignedOutScreen()
  // Without this, an error would still be showing on return from another screen.
  useNavigationEvents("blur", authService.forgetSignInError)

  return (
    <OnboardingScreen status={signInStatus} textOnError={signInError} backgroundColor="landingPageBackground">
      <Box alignItems="center">
        <KivoOrange />
      </Box>
      <Box flex={1} minHeight={spacing.contentMarginXl} />
      <Expandable expand={signingIn}>
        <SignInForm />
      </Expandable>
      <Button
        tx="button.signin"
        loading={signInStatus === "pending"}
        onPress={() => (signingIn ? void submit() : setSigningIn(true))}
      />
      <Expandable expand={signingIn}>
        <Pressable
          role="link"
          alignSelf="center"
          paddingTop="contentMarginSm"
          paddingBottom="relatedContentMargin"
          onPress={() => navigation.navigate("resetPassword")}
        >
          <Text
            tx="onboarding.landing-page.forgot-password-question:button-text"
            variant="bodySm"
            color="link"
          />
        </Pressable>
      </Expandable>
      <Button
        tx="button.signup"
        variant="secondary"
        marginTop="contentMarginSm"
        marginBottom="contentMarginLg"
        onPress={() => navigation.navigate("signup")}
      />
      <LanguagePicker />
      <Box flex={2} minHeight={spacing.contentMarginLg} />
      <TermsAndConditions style={{ paddingBottom: bottom }} />
    </OnboardingScreen>
  )
})
