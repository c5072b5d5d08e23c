/*
 * Lists the companies that the student follows, each with a button to follow or unfollow and a
 * press that opens its profile. The data comes from useFollowedCompanies and passes through
 * useRefresher before the list draws it. Presses of the button and the rows that come into view
 * are recorded under the same context name.
 */
import { observer } from "mobx-react-lite"
import { FollowingItem } from "@/components/ComponentsIndex"
import { useFollowedCompanies } from "@/hooks/data/useFollowedCompanies"
import { useCompanyListRecorder } from "@/hooks/HooksIndex"
import { useRefresher } from "@/hooks/list/useRefresher"
import type { Company } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { FollowingScreen } from "@/modules/ModulesIndex"
import { usePush } from "@/utils/navigation/usePush"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { VIEWABILITY_CONFIG } from "@/utils/records/viewabilityConfig"
import { FollowingCompaniesRefresher } from "./FollowingCompaniesRefresher"

const RECORD_CONTEXT = "acnt_flw_comp"

/**
 * An observer of its own, because the list calls renderItem outside the screen's tracked render:
 * reading following here lets a change redraw this row.
 */
const FollowedCompany = observer(({ company }: { company: Company }) => {
  const push = usePush()
  const context = useRecordContext(RECORD_CONTEXT)
  const { key, name, logo, following } = company
  return (
    <FollowingItem
      entityKey={key}
      logo={logo.get("md")}
      title={name}
      following={following}
      onToggleFollowing={() => void company.toggleFollowing({ element: "btn_flw", context })}
      onPress={() => push("companyProfile", { companyKey: key })}
    />
  )
})

export const FollowingCompaniesScreen = observer(() => {
  const { companyCount } = useStores().companyStore
  const { companies, refresher, status } = useFollowedCompanies()
  // The list draws what comes back from this, not companies itself; the count and the status go
  // along as its dependencies.
  const shown = useRefresher(companies, [companyCount, status])
  const { companyListRecorder } = useCompanyListRecorder(RECORD_CONTEXT)
  return (
    <FollowingScreen
      headerTx="following-companies-screen.header-text"
      data={shown}
      renderItem={({ item }) => <FollowedCompany company={item} />}
      refreshControl={<FollowingCompaniesRefresher />}
      viewabilityConfig={VIEWABILITY_CONFIG}
      onViewableItemsChanged={companyListRecorder}
      emptyState={{
        status,
        // For the empty list; a pull goes through FollowingCompaniesRefresher and the store
        // instead.
        refresher: () => void refresher(),
        icon: "building-office-2",
        tx: "following-companies-screen.placeholder",
      }}
    />
  )
})
