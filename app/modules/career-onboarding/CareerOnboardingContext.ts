import { createContext, useContext } from "react"

/** Lets what a student without subject areas can't open yet point to the header that asks for them. */
const CareerOnboardingContext = createContext({
  highlightOnboardingHeader: false,
  setHighlightOnboardingHeader: (_isHighlighted: boolean) => {},
})

export const CareerOnboardingContextProvider = CareerOnboardingContext.Provider

export const useCareerOnboardingContext = () => useContext(CareerOnboardingContext)
