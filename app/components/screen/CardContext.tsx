import { createContext, type ReactElement } from "react"
import type { NativeStackNavigationOptions } from "@react-navigation/native-stack"
import { modalsAreCards } from "@/components/header/modalsAreCards"

/** Whether a screen is in a card, above which the status bar lies on black. */
export const CardContext = createContext(false)

type ScreenLayoutProps = { options: NativeStackNavigationOptions; children: ReactElement }

/** Lays out the screens of a stack, and tells them and the stacks within them whether they are in a card. */
export const cardLayout = ({ options, children }: ScreenLayoutProps) => (
  <CardContext.Provider value={modalsAreCards && options.presentation === "modal"}>
    {children}
  </CardContext.Provider>
)
