/*
 * Shows company cards, a connect button, badges, perks and a small map, all fed from the sample
 * companies. The connect button is drawn by a small observer of its own, beneath the dialog
 * provider for the same company. The rest is static, with empty press handlers where a component
 * takes one.
 */
import { observer } from "mobx-react-lite"
import {
  Box,
  CompanyCard,
  ConnectButton,
  ConnectDialogProvider,
  EmploymentTypeBadge,
  MAP_MARKER_LABEL_MAX_WIDTH,
  MapMarker,
  MiniMap,
  PerkBadge,
  PerkCard,
  Screen,
  useConnectPress,
} from "@/components/ComponentsIndex"
import type { Company } from "@/models/ModelsIndex"
import { EMPLOYMENT_TYPES } from "@/services/api/career-filter/employmentTypes"
import { companies } from "../samples/companies"

const PLACE = { latitude: 59.3293, longitude: 18.0686 }
/**
 * Spreads PLACE so that the map is centred on the marker. Change the place there and both move
 * together.
 */
const REGION = { ...PLACE, latitudeDelta: 0.004, longitudeDelta: 0.004 }

/**
 * A component of its own so that useConnectPress runs below ConnectDialogProvider in the tree, and
 * so that a change of company.isConnected redraws only this button. The hook is called in a prop,
 * but still on each render, as the rules of hooks demand.
 */
const Connect = observer(({ company }: { company: Company }) => (
  <ConnectButton connected={company.isConnected} onPress={useConnectPress(company, "btn_cnct")} />
))

export const Companies = () => {
  // The assertion requires at least two sample companies, as reading profile would throw
  // otherwise. The second must also have a top perk, because perks[0] goes to PerkCard.
  const perks = companies[1]!.profile.topPerks
  // !index is true for index 0 alone, so just the first card goes without its separator.
  return (
    <Screen preset="scroll">
      {companies.map((company, index) => (
        <CompanyCard key={company.key} company={company} removeSeparator={!index} />
      ))}
      <Box padding="screenPadding" gap="contentMarginMd" alignItems="flex-start">
        <ConnectDialogProvider company={companies[0]!}>
          <Connect company={companies[0]!} />
        </ConnectDialogProvider>
        <Box flexDirection="row" flexWrap="wrap" gap="relatedContentMargin">
          {EMPLOYMENT_TYPES.map((type) => (
            <EmploymentTypeBadge key={type} employmentType={type} />
          ))}
        </Box>
        <Box flexDirection="row" flexWrap="wrap" gap="relatedContentMargin">
          {perks.map(({ perk }) => (
            <PerkBadge key={perk.key} perk={perk} onPress={() => {}} />
          ))}
        </Box>
        <PerkCard perkDescription={perks[0]!} />
        <MiniMap region={REGION} alignSelf="stretch" aria-label="Locations" onPress={() => {}}>
          <MapMarker
            coordinate={PLACE}
            label="A harbour office with a long name that has to be cut somewhere"
            showLabel
            maxWidth={MAP_MARKER_LABEL_MAX_WIDTH}
          />
        </MiniMap>
      </Box>
    </Screen>
  )
}
