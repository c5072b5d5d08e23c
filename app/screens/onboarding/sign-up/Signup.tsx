/*
 * Loads the subject areas and shows the sign-up form once the store has them. The form has to wait
 * because `useSignupForm` builds its default values from the subject area keys, and
 * react-hook-form takes defaults when the form is first created. Until then there is a way back to
 * the landing page and the status of the load, with the same fetcher for another try.
 */
import { observer } from "mobx-react-lite"
import { NoDataView, Screen } from "@/components/ComponentsIndex"
import { useData } from "@/hooks/data/DataHooksIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { BackButton } from "@/modules/ModulesIndex"
import { useGoToLandingPage } from "../useGoToLandingPage"
import { SignupForm } from "./SignupForm"

/** Takes a new student in. The form lists the subject areas, so these come first. */
export const Signup = observer(() => {
  const { subjectAreaStore } = useStores()
  const { hasSubjectAreas, getSubjectAreas, getSubjectAreasStatus } = subjectAreaStore
  const goToLandingPage = useGoToLandingPage()
  useData({ fetcher: getSubjectAreas })

  return (
    <Screen>
      {hasSubjectAreas ? (
        <SignupForm />
      ) : (
        <>
          <BackButton onPress={goToLandingPage} />
          <NoDataView
            status={getSubjectAreasStatus}
            icon="exclamation-circle"
            tx="error.generic"
            refresher={getSubjectAreas}
          />
        </>
      )}
    </Screen>
  )
})
