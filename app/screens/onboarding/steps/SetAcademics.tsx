/*
 * Asks for the study level and the semester. The picker and the Next button are components of
 * their own, so a change in the selected node or in the errors renders these small parts again and
 * not the whole page. Back opens index `step - 2`, the page before, and Next opens index `step`,
 * the one after.
 */
import { observer } from "mobx-react-lite"
import { useFormState } from "react-hook-form"
import { Box, Button } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { SemesterPicker, SignUpHeader, StudyLevelSelect } from "@/modules/ModulesIndex"
import { ScrollingStep } from "../pager/ScrollingStep"
import type { StepProps } from "../pager/StepProps"

/**
 * The selected node decides how the semesters are divided. A node without a config passes
 * `undefined` on to the picker.
 */
const SetAcademicsSemesterPicker = observer(() => {
  const { config } = useStores().onboardingStore.selectedZyrNode
  return <SemesterPicker segmentationType={config?.segmentationType} enableLayoutAnimation />
})

/**
 * Subscribes to the errors of these two fields alone, so a failing field on another page doesn't
 * disable the button.
 */
const SetAcademicsNextButton = ({ scroll, step }: StepProps) => {
  const { errors } = useFormState({ name: ["studyLevel", "semester"] })
  const isDisabled = Boolean(errors.studyLevel || errors.semester)
  return <Button tx="button.next" disabled={isDisabled} onPress={() => scroll(step)} />
}

/** How far the student has come. */
export const SetAcademics = ({ scroll, step, studentAppDataForm }: StepProps) => (
  <ScrollingStep onBack={() => scroll(step - 2)}>
    <SignUpHeader
      title="onboarding.set-academics.title-step-2"
      order={step}
      studentAppDataForm={studentAppDataForm}
    />
    <Box gap="contentMarginMd">
      <StudyLevelSelect />
      <SetAcademicsSemesterPicker />
      <SetAcademicsNextButton {...{ scroll, step }} />
    </Box>
  </ScrollingStep>
)
