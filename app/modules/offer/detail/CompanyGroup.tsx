/*
 * Shows the company that owns the offer on screen as a row with its logo, name, industry and a
 * follow button. A press opens the company's profile, then records the press on the company. The
 * record carries the key and logger metadata of the offer from the screen's context, so it tells
 * which offer led there.
 */
import { observer } from "mobx-react-lite"
import { CompanyFollowButton, Text } from "@/components/ComponentsIndex"
import type { Company } from "@/models/ModelsIndex"
import { OwnerRow } from "@/modules/details/OwnerRow"
import { usePush } from "@/utils/navigation/usePush"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { useScreenOffer } from "../ScreenOfferContext"

export const CompanyGroup = observer(({ company }: { company: Company }) => {
  const { key: offerKey, loggermeta: metadata } = useScreenOffer()
  const push = usePush()
  const context = useRecordContext("comp_sctn")
  // `key` is the company's here, which is why the offer's key got another name above.
  const { key, name, logo, industry } = company

  const open = () => {
    push("companyProfile", { companyKey: key })
    void company.record({ element: "sctn", action: "opn", entities: { offerKey }, metadata, context })
  }
  return (
    <OwnerRow
      name={name}
      subtitle={industry && <Text variant="bodySm" color="textSecondary" text={industry.name} />}
      avatar={{ source: logo.get("md"), recyclingKey: key }}
      followButton={<CompanyFollowButton company={company} />}
      onPress={open}
    />
  )
})
