/*
 * Collects the student's name and email address and lets them go on once these pass
 * `personalDetailsSchema`. The answers live in the form that the sign-up pages share, so this page
 * keeps just the result of its last check. A text change in a field runs `checkFields`, which
 * reads the form and sets the flag behind the Next button. `step` counts from one while `scroll`
 * takes an index from zero, so `scroll(step)` opens the page after this one.
 */
import { observer } from "mobx-react-lite"
import { useRef, useState } from "react"
import { useFormContext } from "react-hook-form"
import { Box, Button, FormField, Highlight, type InputHandle, Pressable } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { InfoBox, SignUpHeader } from "@/modules/ModulesIndex"
import { ScrollingStep } from "../pager/ScrollingStep"
import type { StepProps } from "../pager/StepProps"
import { getNodeKeys } from "@/modules/zyr-node/academics/getNodeKeys"
import { useGoToLandingPage } from "../useGoToLandingPage"
import { personalDetailsSchema } from "./personalDetailsSchema"
import type { SignupFields } from "./useSignupForm"

/** Who the student is. */
export const SetPersonalDetails = observer(({ scroll, step }: StepProps) => {
  // `requiresStudentEmail` changes just the texts on this page; the rule that turns down other
  // addresses sits in the email test of `personalDetailsSchema`.
  const { requiresStudentEmail, hasSelectedNonStudentZyrNode } = useStores().onboardingStore
  const { getValues } = useFormContext<SignupFields>()
  const goToLandingPage = useGoToLandingPage()
  const lastName = useRef<InputHandle>(null)
  const email = useRef<InputHandle>(null)
  // Set by `checkFields` alone, so Next stays disabled until a text change leaves all three fields
  // valid.
  const [isValid, setIsValid] = useState(false)

  const checkFields = () => {
    const { orgNodeKeys, ...fields } = getValues()
    // The email test compares the school with plain keys, so the chosen nodes are reduced to keys
    // first. The password has no rule in this schema and may still be empty here. `isValidSync`
    // throws on an async test, so the schema's tests have to stay synchronous.
    setIsValid(personalDetailsSchema.isValidSync({ ...fields, orgNodeKeys: getNodeKeys(orgNodeKeys) }))
  }
  // People who aren't students skipped two pages on the way here and skip them again going back:
  // from step 4 they get index 0, the place of study, while students get index 2, the subject
  // areas.
  const goBack = () => (hasSelectedNonStudentZyrNode ? scroll(step - 4, false) : scroll(step - 2))

  return (
    <ScrollingStep onBack={goBack}>
      <SignUpHeader title="onboarding.set-personal-details.title" order={step} />
      <Box gap="contentMarginMd">
        {requiresStudentEmail && <InfoBox bodyTx="onboarding.set-personal-details.instructions" />}
        <FormField
          name="firstName"
          labelTx="textfield-label.first-name"
          autoComplete="given-name"
          autoCapitalize="words"
          returnKeyType="next"
          blurOnSubmit={false}
          onSubmitEditing={() => lastName.current?.focus()}
          onChangeText={checkFields}
        />
        <FormField
          ref={lastName}
          name="lastName"
          labelTx="textfield-label.last-name"
          autoComplete="family-name"
          autoCapitalize="words"
          returnKeyType="next"
          blurOnSubmit={false}
          onSubmitEditing={() => email.current?.focus()}
          onChangeText={checkFields}
        />
        <FormField
          ref={email}
          name="email"
          labelTx={requiresStudentEmail ? "textfield-label.student-email" : "textfield-label.email"}
          helperTx={requiresStudentEmail ? "textfield-placeholder.talmu-email" : undefined}
          keyboardType="email-address"
          autoComplete="email"
          autoCapitalize="none"
          returnKeyType="done"
          onChangeText={checkFields}
        />
        <Button
          tx="button.next"
          disabled={!isValid}
          marginBottom="contentMarginLg"
          onPress={() => scroll(step)}
        />
      </Box>
      <Pressable role="link" alignSelf="center" hitSlop={12} onPress={goToLandingPage}>
        <Highlight
          tx="onboarding.set-personal-details.go-to-signin:button-text"
          variant="bodySm"
          color="textSecondary"
          highlightProps={{ color: "link" }}
        />
      </Pressable>
    </ScrollingStep>
  )
})
