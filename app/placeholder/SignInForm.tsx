/*
 * Keeps the e-mail and password in local state and hands them to the auth service, whose status
 * and error it shows. Nothing is passed back to a parent: the outcome is read from the store.
 */
import { observer } from "mobx-react-lite"
import { useState } from "react"
import { StyleSheet, TextInput } from "react-native"
import { Box, Button, Text } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { colors } from "@/theme/ThemeIndex"

export const SignInForm = observer(() => {
  const { authService } = useStores()
  const [email, setEmail] = useState("")
  const [password, setPassword] = useState("")
  // Shared by the button and the submit key of the password field, so both send the values of the
  // latest render.
  const signIn = () => authService.signIn({ email, password })

  // The error and the pending status are read while rendering, which is why the component must be
  // an observer; otherwise neither would appear when the service changes.
  return (
    <Box gap="relatedContentMargin">
      <TextInput
        aria-label="E-mail"
        placeholder="E-mail"
        autoCapitalize="none"
        autoComplete="email"
        keyboardType="email-address"
        value={email}
        onChangeText={setEmail}
        style={styles.input}
      />
      <TextInput
        aria-label="Password"
        placeholder="Password"
        autoComplete="current-password"
        secureTextEntry
        value={password}
        onChangeText={setPassword}
        onSubmitEditing={signIn}
        style={styles.input}
      />
      {authService.errorTx && <Text role="alert" color="textAlert" tx={authService.errorTx} />}
      <Button text="Sign in" loading={authService.signInStatus === "pending"} onPress={signIn} />
    </Box>
  )
})

const styles = StyleSheet.create({
  input: { borderWidth: 1, borderColor: colors.separator, borderRadius: 8, padding: 12, fontSize: 16 },
})
