/*
 * Lays out the page for choosing subject areas, which serves both the sign-up and the form for
 * accounts that lack the student role. `studentAppDataForm` tells the two apart: it adds the alert
 * on top and is handed on to the header and the button. The list sits in a box that takes the
 * height left over, which keeps the button below it on the screen. The choice itself is checked in
 * `SetSubjectAreasNextButton`, not here.
 */
import { Box, Text } from "@/components/ComponentsIndex"
import { BackButton, MissingSubjectMatilto, SignUpHeader, SubjectAreaList } from "@/modules/ModulesIndex"
import type { StepProps } from "../pager/StepProps"
import { useStepInsets } from "../pager/useStepInsets"
import { RoleStudentOnboardingAlert } from "../role-student/RoleStudentOnboardingAlert"
import { SetSubjectAreasNextButton } from "./SetSubjectAreasNextButton"

/**
 * `onSubmit` is called just when `studentAppDataForm` is set; in the sign-up the button scrolls to
 * the next page instead.
 */
type SetSubjectAreasProps = StepProps & { onSubmit?: () => void }

/** What the student studies. The last page for accounts that lack the student role. */
export const SetSubjectAreas = ({ scroll, step, studentAppDataForm, onSubmit }: SetSubjectAreasProps) => (
  <Box flex={1} style={useStepInsets()}>
    <BackButton onPress={() => scroll(step - 2)} />
    {studentAppDataForm && <RoleStudentOnboardingAlert />}
    <Box flex={1} gap="contentMarginMd">
      <SignUpHeader
        title="onboarding.set-academics.title-step-3"
        order={step}
        studentAppDataForm={studentAppDataForm}
        marginHorizontal="screenPadding"
        marginBottom={undefined}
      />
      <Text
        tx="onboarding.set-academics.instructions-step-3"
        variant="bodySm"
        color="textPrimary"
        marginHorizontal="screenPadding"
      />
      <Box flex={1}>
        <SubjectAreaList
          removeBottomPadding
          borderWidth={1}
          borderColor="inputBorder"
          borderRadius="s"
          overflow="hidden"
          marginHorizontal="screenPadding"
        />
      </Box>
      <MissingSubjectMatilto textAlign="center" paddingHorizontal="screenPadding" />
      <SetSubjectAreasNextButton {...{ scroll, step, studentAppDataForm, onSubmit }} />
    </Box>
  </Box>
)
