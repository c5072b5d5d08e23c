/*
 * Floats a button over the scaffold that submits the sign-in form with the credentials from the
 * build settings. The button shows that it is loading while the attempt is pending, and an error
 * text appears below it if there is one.
 */
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { observer } from "mobx-react-lite"
import { Box, Button, Text } from "@/components/ComponentsIndex"
import { SCAFFOLD_CREDENTIALS } from "@/config/buildSettings"
import { useSignInForm } from "@/screens/auth/landing-page/useSignInForm"

/** Signs in as the developer who is named in the build's settings. */
export const SignInShortcut = observer(() => {
  // The box is positioned absolutely, so the inset has to be added by hand to keep the button
  // clear of the status bar.
  const { top } = useSafeAreaInsets()
  const { submit, signInStatus, signInError } = useSignInForm(SCAFFOLD_CREDENTIALS)
  return (
    <Box
      position="absolute"
      alignSelf="center"
      alignItems="center"
      zIndex="saturn"
      style={{ marginTop: top }}
    >
      <Button
        tx="button.signin"
        size="s"
        loading={signInStatus === "pending"}
        onPress={() => void submit()}
      />
      {signInError && <Text role="alert" text={signInError} variant="bodySm" color="textAlert" />}
    </Box>
  )
})
