import { cartFactory } from "./cartFactory"

export const MembershipCartModel = cartFactory("MembershipCart", "membership")
