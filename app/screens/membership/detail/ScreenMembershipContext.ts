import { createContext, useContext } from "react"
import type { MembershipType } from "@/models/membership/MembershipTypeModel"

const ScreenMembershipContext = createContext({} as MembershipType)

export const MembershipDetailScreenProvider = ScreenMembershipContext.Provider

/** The membership type that the screen is about. Outside such a screen it has no fields. */
export const useScreenMembership = () => useContext(ScreenMembershipContext)
