import { createContext, useContext } from "react"
import type { Department } from "@/models/ModelsIndex"

const ScreenDepartmentContext = createContext({} as Department)

export const DepartmentDetailScreenProvider = ScreenDepartmentContext.Provider

/** The department that the screen is about. Outside such a screen it has no fields. */
export const useScreenDepartment = () => useContext(ScreenDepartmentContext)
