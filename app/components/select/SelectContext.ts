import { createContext, useContext } from "react"
import type { SelectOption } from "./SelectOption"

const SelectContext = createContext<((item: unknown) => void) | undefined>(undefined)
const SelectedOptionContext = createContext<SelectOption | undefined>(undefined)

/** Provides the function that chooses an item, or none with null. */
export const SelectContextProvider = SelectContext.Provider
export const useSelectContext = () => useContext(SelectContext)

export const SelectedOptionProvider = SelectedOptionContext.Provider
export const useSelectedOption = () => useContext(SelectedOptionContext)
