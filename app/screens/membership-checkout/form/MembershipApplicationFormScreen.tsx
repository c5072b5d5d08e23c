/*
 * Renders the form if the cart's membership has questions, and nothing otherwise. The form is a
 * component of its own because its hooks need such a cart and could not follow the early return
 * here.
 */
import { observer } from "mobx-react-lite"
import { useMembershipCart } from "@/hooks/HooksIndex"
import { isMembershipCartWithQuestions } from "@/models/cart/MembershipCartModel"
import { MembershipApplicationFormComponent } from "./MembershipApplicationFormComponent"

/** A membership's questions, for whoever applies or buys. */
export const MembershipApplicationFormScreen = observer(() => {
  const { membershipCart } = useMembershipCart()
  if (!isMembershipCartWithQuestions(membershipCart)) return null
  return <MembershipApplicationFormComponent membershipCart={membershipCart} />
})
