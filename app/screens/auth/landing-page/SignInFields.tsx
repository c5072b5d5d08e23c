/*
 * Lays out the email and password fields of the sign-in form. The keyboard leads through them: its
 * key on the email moves the focus to the password, and there it submits.
 */
import { useRef } from "react"
import { Box, FormField, type InputHandle } from "@/components/ComponentsIndex"

export const SignInFields = ({ onSubmit }: { onSubmit: () => void }) => {
  // Lets the email field hand over the focus. With blurOnSubmit off, the keyboard stays up between
  // the fields.
  const password = useRef<InputHandle>(null)
  return (
    <Box gap="contentMarginSm" paddingBottom="contentMarginMd">
      <FormField
        name="email"
        backgroundColor="background"
        icon="envelope"
        labelTx="textfield-label.email"
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        returnKeyType="next"
        blurOnSubmit={false}
        onSubmitEditing={() => password.current?.focus()}
      />
      <FormField
        ref={password}
        name="password"
        backgroundColor="background"
        icon="lock-closed"
        labelTx="textfield-placeholder.password"
        secureTextEntry
        autoCapitalize="none"
        autoComplete="current-password"
        returnKeyType="go"
        blurOnSubmit={false}
        onSubmitEditing={onSubmit}
      />
    </Box>
  )
}
