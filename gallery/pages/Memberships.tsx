/*
 * Shows each sample membership type as a card, titled by its key in the samples. The same samples
 * then pass through a guard that picks those to show as application cards, and a separate sample
 * feeds the section of required memberships. A sample that fails its guard is left out.
 */
import { Box, MembershipApplicationCard, MembershipCard } from "@/components/ComponentsIndex"
import {
  isMembershipTypeWithApplication,
  isMembershipTypeWithRequiredMemberships,
} from "@/models/membership/membershipTypeGuards"
import { RequiredMembershipsSection } from "@/modules/ModulesIndex"
import { spacing } from "@/theme/ThemeIndex"
import { memberships, requiring } from "../samples/memberships"
import { Page } from "./Page"
import { Section } from "./Section"

/**
 * The negative margin cancels the side padding that Page adds, so these cards reach the screen's
 * edges. Section lays its children in a row, where flex lets the box take the width that is left.
 */
const fullWidth = { marginHorizontal: -spacing.screenPadding, flex: 1 }

export const Memberships = () => (
  <Page>
    {Object.entries(memberships).map(([title, membershipType]) => (
      <Section key={title} title={title}>
        <MembershipCard membershipType={membershipType} onPress={() => {}} />
      </Section>
    ))}
    <Section title="applications">
      <Box style={fullWidth}>
        {Object.values(memberships)
          .filter(isMembershipTypeWithApplication)
          .map((membershipType) => (
            <MembershipApplicationCard
              key={membershipType.key}
              membershipType={membershipType}
              onPress={() => {}}
            />
          ))}
      </Box>
    </Section>
    <Section title="required">
      <Box style={fullWidth}>
        {isMembershipTypeWithRequiredMemberships(requiring) && (
          <RequiredMembershipsSection membershipType={requiring} showAlert />
        )}
      </Box>
    </Section>
  </Page>
)
