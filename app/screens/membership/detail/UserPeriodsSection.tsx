import { observer } from "mobx-react-lite"
import type { BoxProps } from "@/components/box/Box"
import { DetailAccordionItem } from "@/modules/ModulesIndex"
import { renderUserMembershipPeriodItem } from "./renderUserMembershipPeriodItem"
import { useScreenMembership } from "./ScreenMembershipContext"

/** All periods for which the student has been a member. */
export const UserPeriodsSection = observer((props: Omit<BoxProps, "children">) => (
  <DetailAccordionItem titleTx="membership-detail.membership-history-section.title" {...props}>
    {useScreenMembership().userPeriodList.map(renderUserMembershipPeriodItem)}
  </DetailAccordionItem>
))
