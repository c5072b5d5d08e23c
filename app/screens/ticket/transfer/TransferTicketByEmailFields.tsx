/*
 * Draws the fields for a transfer by e-mail as a chain: the keyboard's submit key moves the focus
 * from first name to last name, e-mail, its confirmation and food preferences. The fields are
 * bound by name, so a form around them must use the same names.
 */
import { useRef } from "react"
import { FormField, type InputHandle } from "@/components/ComponentsIndex"

/**
 * Keeping the focus on submit lets the keyboard stay up while the next field takes over. "as
 * const" keeps "next" a literal type, which would otherwise widen to string.
 */
const next = { returnKeyType: "next", returnKeyLabel: "next", blurOnSubmit: false } as const
const name = { ...next, autoCapitalize: "words" } as const
const email = {
  ...next,
  keyboardType: "email-address",
  autoComplete: "email",
  autoCapitalize: "none",
} as const

export const TransferTicketByEmailFields = () => {
  // The first name has no ref, as no field hands the focus to it.
  const lastName = useRef<InputHandle>(null)
  const emailAddress = useRef<InputHandle>(null)
  const emailConfirmation = useRef<InputHandle>(null)
  // Ends the chain: this field keeps the default blur on submit, which closes the keyboard.
  const foodPreferences = useRef<InputHandle>(null)
  return (
    <>
      <FormField
        name="firstName"
        labelTx="textfield-label.first-name"
        onSubmitEditing={() => lastName.current?.focus()}
        {...name}
      />
      <FormField
        ref={lastName}
        name="lastName"
        labelTx="textfield-label.last-name"
        onSubmitEditing={() => emailAddress.current?.focus()}
        {...name}
      />
      <FormField
        ref={emailAddress}
        name="email"
        labelTx="textfield-label.email"
        onSubmitEditing={() => emailConfirmation.current?.focus()}
        {...email}
      />
      <FormField
        ref={emailConfirmation}
        name="emailConfirmation"
        labelTx="textfield-label.email-confirmation"
        onSubmitEditing={() => foodPreferences.current?.focus()}
        {...email}
      />
      <FormField
        ref={foodPreferences}
        name="foodPreferences"
        labelTx="textfield-label.food-preferences"
        placeholderTx="textfield-placeholder.food-preferences"
        returnKeyType="done"
        returnKeyLabel="done"
      />
    </>
  )
}
