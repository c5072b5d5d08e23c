import { createContext, useContext } from "react"

const RadioGroupContext = createContext<((value: unknown) => void) | undefined>(undefined)

/** Provides the change function of the group to its options. */
export const RadioGroupContextProvider = RadioGroupContext.Provider

export const useRadioGroupContext = () => useContext(RadioGroupContext)
