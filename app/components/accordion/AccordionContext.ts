import { createContext, useContext } from "react"

const AccordionContext = createContext((_index: number) => {})

export const AccordionContextProvider = AccordionContext.Provider

/** Opens the item at the index, or closes it when it is open. */
export const useItemSelect = (index: number) => {
  const select = useContext(AccordionContext)
  return () => select(index)
}
