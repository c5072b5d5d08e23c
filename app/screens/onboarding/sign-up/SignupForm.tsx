/*
 * Holds one form around the six sign-up pages and moves between them. `useSteps` yields `scroll`,
 * which the five form pages call with the index they want, and the rest of its result goes to
 * `StepPager`. The pages read and write their answers through `FormProvider`, so they have to stay
 * inside it.
 */
import { FormProvider } from "react-hook-form"
import { observer } from "mobx-react-lite"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { logger } from "@/utils/logger/LoggerIndex"
import { StepPager } from "../pager/StepPager"
import { useSteps } from "../pager/useSteps"
import { getNodeKeys } from "@/modules/zyr-node/academics/getNodeKeys"
import { SetAcademics } from "../steps/SetAcademics"
import { SetSubjectAreas } from "../steps/SetSubjectAreas"
import { SetZyrNode } from "../steps/SetZyrNode"
import { VerifyAccount } from "../verify-account/VerifyAccount"
import { SetPassword } from "./SetPassword"
import { SetPersonalDetails } from "./SetPersonalDetails"
import { useSignupForm } from "./useSignupForm"

/**
 * Index of `VerifyAccount` among the pager's children, counted from zero. It has to change along
 * with the number of pages before it.
 */
const VERIFY_PAGE = 5

/** The pages of the sign-up, from the place of study to the verified address. */
export const SignupForm = observer(() => {
  const { authService } = useStores()
  const form = useSignupForm()

  // Indexes count from zero and the log from one, so page 0 is recorded as `signup_step_1`. The
  // password is taken out before the answers are serialised.
  const record = (page: number) => {
    void logger.analytics.logScreen({ screen_name: `signup_step_${page + 1}`, screen_path: "/signup" })
    const { password: _, orgNodeKeys, ...rest } = form.getValues()
    const answers = JSON.stringify({ ...rest, orgNodeKeys: getNodeKeys(orgNodeKeys) })
    logger.log(`Signup scroll navigation, step ${page + 1}, with form: ${answers}`)
  }
  // An account that still waits for verification opens at index 5 and passes over the form pages.
  const { scroll, ...place } = useSteps({
    initialPage: authService.verificationPending ? VERIFY_PAGE : 0,
    lastPage: VERIFY_PAGE,
    onScroll: record,
    onBack: () => false,
  })

  return (
    <FormProvider {...form}>
      <StepPager {...place}>
        <SetZyrNode scroll={scroll} step={1} />
        <SetAcademics scroll={scroll} step={2} />
        <SetSubjectAreas scroll={scroll} step={3} />
        <SetPersonalDetails scroll={scroll} step={4} />
        <SetPassword scroll={scroll} step={5} />
        <VerifyAccount />
      </StepPager>
    </FormProvider>
  )
})
