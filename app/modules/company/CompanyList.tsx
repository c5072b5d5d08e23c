/*
 * Renders companies as cards in a list, with an empty state, a refresher and a recorder for what
 * comes into view. The caller's remaining props are spread last, so they can replace the defaults
 * set here.
 */
import { observer } from "mobx-react-lite"
import { CompanyCard, List } from "@/components/ComponentsIndex"
import type { ListProps } from "@/components/list/List"
import { useCompanyListRecorder } from "@/hooks/HooksIndex"
import { type Company, type CompanyWithProfile, isCompanyWithProfile } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"
import { VIEWABILITY_CONFIG } from "@/utils/records/viewabilityConfig"

/**
 * The three omitted list props are set by the component itself: the data and the refresher come
 * from companies and getCompanies instead.
 */
export type CompanyListProps = Omit<ListProps<Company>, "data" | "refresher" | "renderItem"> & {
  companies: readonly Company[]
  getCompanies?: () => void
  onCompanyPress?: (company: CompanyWithProfile) => void
  viewabilityModuleKey?: string
}

export const CompanyList = observer(
  ({ companies, getCompanies, onCompanyPress, viewabilityModuleKey, ...rest }: CompanyListProps) => {
    const { companyStore } = useStores()
    const { companyListRecorder } = useCompanyListRecorder(undefined, viewabilityModuleKey)
    // The tooltip's state is in the store and not in a card, so it would outlast a change of
    // screen if it weren't hidden on blur.
    useNavigationEvents("blur", companyStore.hideConnectTooltip, [companyStore])

    // A company without a profile renders nothing but keeps its place in the data, so
    // onCompanyPress only gets companies that have one.
    return (
      <List
        data={companies}
        renderItem={({ item, index }) =>
          isCompanyWithProfile(item) ? (
            <CompanyCard
              company={item}
              removeSeparator={index === 0}
              onPress={() => onCompanyPress?.(item)}
            />
          ) : null
        }
        removeSeparator
        refresher={getCompanies}
        emptyState={{ icon: "building-office-2", tx: "career.companies-screen.placeholder" }}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        viewabilityConfig={VIEWABILITY_CONFIG}
        onViewableItemsChanged={companyListRecorder}
        {...rest}
      />
    )
  },
)
