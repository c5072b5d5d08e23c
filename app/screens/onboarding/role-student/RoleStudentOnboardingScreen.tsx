/*
 * Runs the four pages that complete a student account. One form spans them all through
 * FormProvider, and useSteps holds the position that StepPager shows. The last page submits: valid
 * answers go to the onboarding store, while errors lead back to the first page that has one.
 */
import { type FieldErrors, FormProvider } from "react-hook-form"
import { observer } from "mobx-react-lite"
import { Screen } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { CreateUserStudentAppDataForm } from "@/services/api/account/studentAppDataDtoMapper"
import { logger } from "@/utils/logger/LoggerIndex"
import { StepPager } from "../pager/StepPager"
import { useSteps } from "../pager/useSteps"
import { getFirstFailingPage } from "../steps/getFirstFailingPage"
import { getNodeKeys } from "@/modules/zyr-node/academics/getNodeKeys"
import { SetAcademics } from "../steps/SetAcademics"
import { SetSubjectAreas } from "../steps/SetSubjectAreas"
import { SetZyrNode } from "../steps/SetZyrNode"
import { useGoToLandingPage } from "../useGoToLandingPage"
import { RoleStudentOnboardingStartScreen } from "./RoleStudentOnboardingStartScreen"
import { useRoleStudentForm } from "./useRoleStudentForm"

/**
 * Counted from 0, so it has to stay one below the number of pages in the StepPager; scroll caps
 * its target here.
 */
const LAST_PAGE = 3

/** Completes an account that was created outside the app, and so lacks the student role. */
export const RoleStudentOnboardingScreen = observer(() => {
  const rootStore = useStores()
  const form = useRoleStudentForm()
  const goToLandingPage = useGoToLandingPage()

  // The order matters: account data is reset only after the sign-out has finished. If that
  // rejects, neither the reset nor the move to the landing page happens.
  const signOut = async () => {
    await rootStore.authService.signOut()
    rootStore.accountService.reset()
    goToLandingPage()
  }
  // Runs for moves made through scroll; a step back by the Android button doesn't pass here. Names
  // count from 1, so page 0 is logged as step_1.
  const record = (page: number) => {
    void logger.analytics.logScreen({
      screen_name: `role_student_form_step_${page + 1}`,
      screen_path: "/roleStudentOnboardingScreen",
    })
    // The form holds whole node choices; the log gets just their keys.
    const { orgNodeKeys, ...rest } = form.getValues()
    const answers = JSON.stringify({ ...rest, orgNodeKeys: getNodeKeys(orgNodeKeys) })
    logger.log(`Role student form scroll navigation, step ${page + 1}, with form: ${answers}`)
  }
  const { scroll, ...place } = useSteps({
    lastPage: LAST_PAGE,
    onScroll: record,
    // On the first page, the back button does the same as the page's sign-out button.
    onBack: () => void signOut(),
  })

  const finish = (answers: CreateUserStudentAppDataForm) =>
    void rootStore.onboardingStore.createUserStudentAppData(answers)
  // The start page comes before those that both onboardings share.
  const showFailure = (errors: FieldErrors) => scroll(getFirstFailingPage(Object.keys(errors)) + 1)
  // handleSubmit only returns the handler, hence the second pair of brackets.
  const submit = () => void form.handleSubmit(finish, showFailure)()

  return (
    <Screen>
      <FormProvider {...form}>
        <StepPager {...place}>
          <RoleStudentOnboardingStartScreen scroll={scroll} step={1} onSignOut={() => void signOut()} />
          <SetZyrNode scroll={scroll} step={2} studentAppDataForm />
          <SetAcademics scroll={scroll} step={3} studentAppDataForm />
          <SetSubjectAreas scroll={scroll} step={4} studentAppDataForm onSubmit={submit} />
        </StepPager>
      </FormProvider>
    </Screen>
  )
})
