import { createContext, useContext } from "react"

const MenuSheetContext = createContext(() => {})

/** Gives the items of a menu sheet the function that closes it. */
export const MenuSheetProvider = MenuSheetContext.Provider

export const useCloseMenu = () => useContext(MenuSheetContext)
