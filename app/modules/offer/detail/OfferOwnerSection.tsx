/*
 * Takes the offer from the screen's context and shows its owner as a company or a department row,
 * whichever `owner.type` says.
 */
import { observer } from "mobx-react-lite"
import { useScreenOffer } from "../ScreenOfferContext"
import { CompanyGroup } from "./CompanyGroup"
import { DepartmentGroup } from "./DepartmentGroup"

/** Who gives the discount. */
export const OfferOwnerSection = observer(() => {
  const { owner } = useScreenOffer()
  return owner.type === "company" ? (
    <CompanyGroup company={owner.company} />
  ) : (
    <DepartmentGroup department={owner.department} />
  )
})
