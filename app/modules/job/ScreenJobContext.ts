import { createContext, useContext } from "react"
import type { Job } from "@/models/job/JobModel"

const ScreenJobContext = createContext({} as Job)

export const JobDetailScreenProvider = ScreenJobContext.Provider

/** The job that the screen or the sheet is about. Outside of them it has no fields. */
export const useScreenJob = () => useContext(ScreenJobContext)
