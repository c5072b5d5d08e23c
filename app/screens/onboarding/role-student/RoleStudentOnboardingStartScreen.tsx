/*
 * Opens the onboarding with an explanation and two ways on: add the missing details or sign out.
 * It gives ScrollingStep no onBack, so there is no back button. Its step is 1, which as a page
 * counted from 0 is SetZyrNode, the next one.
 */
import { Button, Text } from "@/components/ComponentsIndex"
import { InfoBox } from "@/modules/ModulesIndex"
import { ScrollingStep } from "../pager/ScrollingStep"
import type { StepProps } from "../pager/StepProps"

type StartScreenProps = StepProps & { onSignOut: () => void }

/** Tells why there is more to answer. */
export const RoleStudentOnboardingStartScreen = ({ scroll, step, onSignOut }: StartScreenProps) => (
  <ScrollingStep>
    <Text
      role="heading"
      tx="onboarding-role-student.instructions.heading"
      variant="titleSm"
      color="textPrimary"
      marginBottom="contentMarginMd"
    />
    <InfoBox bodyTx="onboarding-role-student.instructions.body" marginBottom="contentMarginMd" />
    <Button
      tx="onboarding-role-student.add-info:button-text"
      marginBottom="contentMarginMd"
      onPress={() => scroll(step)}
    />
    <Button tx="onboarding-role-student.sign-out:button-text" variant="tertiary" onPress={onSignOut} />
  </ScrollingStep>
)
