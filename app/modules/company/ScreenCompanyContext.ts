import { createContext, useContext } from "react"
import type { Company } from "@/models/company/CompanyModel"

const ScreenCompanyContext = createContext({} as Company)

export const CompanyDetailScreenProvider = ScreenCompanyContext.Provider

/** The company that the screen or sheet is about. Outside of them it has no fields. */
export const useScreenCompany = () => useContext(ScreenCompanyContext)
