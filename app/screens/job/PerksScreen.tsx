/*
 * Shows a company's perks as a scrolling column of cards. The route names the company and the
 * pressed perk; the company comes from the data hook, and its profile puts together the perks for
 * that selection.
 */
import { ScrollView } from "react-native"
import { observer } from "mobx-react-lite"
import { DetailHeader, PerkCard, Screen } from "@/components/ComponentsIndex"
import { useCompany } from "@/hooks/data/DataHooksIndex"
import { useTabBarContext } from "@/hooks/HooksIndex"
import { isCompanyWithProfile } from "@/models/company/CompanyModel"
import { spacing } from "@/theme/ThemeIndex"
import type { AnyParamList } from "@/utils/navigation/routes"

/** What a company offers its employees, from the perk that was pressed. */
export const PerksScreen = observer(({ route }: { route: { params: AnyParamList["perks"] } }) => {
  const { companyKey, perkName } = route.params
  // This may be missing, or lack a profile, while it loads. The guard below then leaves just the
  // header, and narrows the type so that `profile` can be read.
  const { company } = useCompany(companyKey)
  // Added to the bottom padding, so that the last card can be scrolled clear of the tab bar.
  const { tabBarCompensation } = useTabBarContext()

  return (
    <Screen>
      <DetailHeader headerTx="career.company-profile.perks-screen-header-text" removeBorder />
      {isCompanyWithProfile(company) && (
        <ScrollView
          contentContainerStyle={{
            gap: spacing.contentMarginXl,
            paddingHorizontal: spacing.screenPadding,
            paddingTop: spacing.containerPaddingXl,
            paddingBottom: spacing.containerPaddingXl + tabBarCompensation,
          }}
        >
          {company.profile.perksWithSelection(perkName).map((perk) => (
            <PerkCard key={perk.key} perkDescription={perk} />
          ))}
        </ScrollView>
      )}
    </Screen>
  )
})
