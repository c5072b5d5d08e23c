/*
 * Applies the career filter and has the feeds refreshed. A valid form is stored, then the feeds
 * are refreshed and the screen closes; an invalid one goes to onInvalid, and the screen stays
 * open. The form comes from context, so a form provider has to stand above.
 */
import { useNavigation } from "@react-navigation/native"
import { type FieldErrors, useFormContext } from "react-hook-form"
import { ButtonStack } from "@/components/ComponentsIndex"
import type { CareerFilterForm } from "@/models/career-filter/filterFormToFormSnapshot"
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { CareerFilterStackParamList } from "@/utils/navigation/routes"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"
import { useFeedRefresh } from "./useFeedRefresh"

type CareerFilterButtonStackProps = CareerFilterStackParamList["careerFilter"] & {
  onInvalid: (errors: FieldErrors<CareerFilterForm>) => void
}

export const CareerFilterButtonStack = ({ onInvalid, ...params }: CareerFilterButtonStackProps) => {
  const { accountService, careerFilter } = useStores()
  const { handleSubmit } = useFormContext<CareerFilterForm>()
  const navigation = useNavigation()
  const refreshFeeds = useFeedRefresh(params)

  // The server matches by subject areas too, which the student may have changed from here.
  useNavigationEvents("remove", () => {
    // This is checked as the screen is removed, so it also covers closing without applying.
    if (accountService.account?.hasUpdatedSubjectAreas) refreshFeeds({ hasNewFilter: false })
  })
  const apply = handleSubmit((form) => {
    // A second press may come while the screen is leaving.
    if (!navigation.isFocused()) return
    // The filter is stored first, so that whatever the refresh reads from the store is already the
    // new one.
    careerFilter.setFilter(form)
    refreshFeeds({ hasNewFilter: true })
    navigation.goBack()
  }, onInvalid)
  return <ButtonStack primaryCta={{ tx: "career.filter.apply:button-text", onPress: () => void apply() }} />
}
