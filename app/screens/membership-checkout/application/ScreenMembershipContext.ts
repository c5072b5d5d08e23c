import { createContext, useContext } from "react"
import type { MembershipTypeWithApplication } from "@/models/membership/membershipTypeGuards"

const ScreenMembershipContext = createContext({} as MembershipTypeWithApplication)

export const MembershipApplicationDetailScreenProvider = ScreenMembershipContext.Provider

/** The membership type that the screen's application is for. */
export const useScreenMembership = () => useContext(ScreenMembershipContext)
