import { createContext, useContext } from "react"
import type { Activity } from "@/models/ModelsIndex"

const ScreenActivityContext = createContext({} as Activity)

export const ActivityDetailScreenProvider = ScreenActivityContext.Provider

/** The activity that the screen is about. Outside such a screen it has no fields. */
export const useScreenActivity = () => useContext(ScreenActivityContext)
