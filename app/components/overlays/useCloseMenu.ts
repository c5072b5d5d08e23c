import { createContext, useContext } from "react"

const MenuSheetContext = createContext((): boolean => true)

/** Gives the items of a menu sheet the function that closes it; false when it was closing already. */
export const MenuSheetProvider = MenuSheetContext.Provider

export const useCloseMenu = () => useContext(MenuSheetContext)
