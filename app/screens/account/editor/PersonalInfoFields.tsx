/*
 * Draws the name and bio fields of a form, below the account's email, which is shown but can't be
 * edited. The return key leads from first name to last name to bio, and `onLeave` then hands the
 * focus to a field outside this group.
 */
import { useRef } from "react"
import { observer } from "mobx-react-lite"
import { FormField, Input, type InputHandle } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import {
  ACCOUNT_BIO_MAX_LENGTH,
  ACCOUNT_FIRST_NAME_MAX_LENGTH,
  ACCOUNT_LAST_NAME_MAX_LENGTH,
} from "@/modules/account/accountLimits"

/**
 * If the field blurred on submit, the keyboard would begin to close before the next field takes
 * the focus.
 */
const leadsOn = { returnKeyType: "next", blurOnSubmit: false } as const

/** `onLeave` is asked to go to the field that follows. */
export const PersonalInfoFields = observer(({ onLeave }: { onLeave: () => void }) => {
  const { account } = useStores().accountService
  const lastName = useRef<InputHandle>(null)
  const bio = useRef<InputHandle>(null)
  // In the multiline bio the return key would add a line. `blurOnSubmit` makes it submit instead,
  // so that `onLeave` is called.
  return (
    <>
      <Input disabled labelTx="textfield-label.email" value={account?.email ?? ""} />
      <FormField
        name="firstName"
        labelTx="textfield-label.first-name"
        autoCapitalize="words"
        autoComplete="given-name"
        maxLength={ACCOUNT_FIRST_NAME_MAX_LENGTH}
        {...leadsOn}
        onSubmitEditing={() => lastName.current?.focus()}
      />
      <FormField
        ref={lastName}
        name="lastName"
        labelTx="textfield-label.last-name"
        autoCapitalize="words"
        autoComplete="family-name"
        maxLength={ACCOUNT_LAST_NAME_MAX_LENGTH}
        {...leadsOn}
        onSubmitEditing={() => bio.current?.focus()}
      />
      <FormField
        ref={bio}
        name="bio"
        labelTx="textfield-label.bio"
        multiline
        maxLength={ACCOUNT_BIO_MAX_LENGTH}
        returnKeyType="next"
        blurOnSubmit
        onSubmitEditing={onLeave}
      />
    </>
  )
})
