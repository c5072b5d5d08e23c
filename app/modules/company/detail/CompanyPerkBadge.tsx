/*
 * Shows a perk as a badge that opens the company's perks with this one named, and records the
 * press on the company.
 */
import { observer } from "mobx-react-lite"
import { PerkBadge } from "@/components/ComponentsIndex"
import type { Company } from "@/models/company/CompanyModel"
import type { PerkDescription } from "@/models/company/PerkDescriptionModel"
import { usePush } from "@/utils/navigation/usePush"
import { useRecordContext } from "@/utils/records/useRecordContext"

type CompanyPerkBadgeProps = { company: Company; description: PerkDescription }

/** Leads to what the company says about the perk. */
export const CompanyPerkBadge = observer(({ company, description }: CompanyPerkBadgeProps) => {
  const push = usePush()
  const context = useRecordContext()
  const { perk } = description

  // The route gets the perk's name, while the record identifies it by key. The record comes after
  // the push and isn't awaited, so it doesn't hold up the navigation.
  const open = () => {
    push("perks", { companyKey: company.key, perkName: perk.name })
    void company.record({
      action: "opn",
      element: "btn_prk",
      target: "comp_prk",
      entities: { perkKey: perk.key },
      metadata: perk.loggermeta,
      context,
    })
  }
  return <PerkBadge perk={perk} onPress={open} />
})
