/*
 * Checks the ticked subject areas when the button is pressed, then goes on or shows what is wrong.
 * The button isn't disabled for a bad choice, so that a press can bring up the message. The rules
 * come from `useSubjectAreasSchema`, which the sign-up form uses as well, so this page and the
 * final validation agree.
 */
import { observer } from "mobx-react-lite"
import { useState } from "react"
import { useFormContext } from "react-hook-form"
import { ValidationError } from "yup"
import { Box, Button } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { SubjectAreaError } from "@/modules/zyr-node/subject-area-list/SubjectAreaError"
import type { StepProps } from "../pager/StepProps"
import { useSubjectAreasSchema } from "@/modules/zyr-node/academics/useSubjectAreasSchema"

type SetSubjectAreasNextButtonProps = StepProps & { onSubmit?: () => void }

export const SetSubjectAreasNextButton = observer((props: SetSubjectAreasNextButtonProps) => {
  const { scroll, step, studentAppDataForm = false, onSubmit } = props
  const { status } = useStores().onboardingStore
  const { getValues } = useFormContext()
  const schema = useSubjectAreasSchema()
  const [message, setMessage] = useState<string>()

  // Validates the `subjectAreas` value by itself, so failing fields on other pages don't hold the
  // student up here.
  const goOn = () => {
    try {
      schema.validateSync(getValues("subjectAreas"))
    } catch (error) {
      // An error that isn't about validation is a fault in the code and is thrown on, not shown as
      // a message.
      if (!(error instanceof ValidationError)) throw error
      return setMessage(error.message)
    }
    if (studentAppDataForm) onSubmit?.()
    else scroll(step)
    // Reached after a passed check, so an earlier message is gone when the student comes back to
    // this page.
    setMessage(undefined)
  }
  return (
    <Box marginHorizontal="screenPadding" gap="relatedContentMargin">
      <Button
        tx={studentAppDataForm ? "onboarding-role-student.submit:button-text" : "button.next"}
        loading={studentAppDataForm && status === "pending"}
        onPress={goOn}
      />
      <SubjectAreaError message={message} />
    </Box>
  )
})
