import { type PropsWithChildren, useCallback, useState } from "react"
import type { MenuConfiguration } from "@/components/menu/MenuConfiguration"
import { MenuContext } from "@/components/menu/MenuContext"
import { MenuSheet } from "./MenuSheet"

/** Holds the one action menu that every screen can open. */
export const MenuProvider = ({ children }: PropsWithChildren) => {
  const [configuration, setConfiguration] = useState<MenuConfiguration>()

  // An item may open the next menu: only the one that has closed is cleared.
  const clear = useCallback(
    (closed: MenuConfiguration) => setConfiguration((held) => (held === closed ? undefined : held)),
    [],
  )

  // A menu that is opened again while it slides away isn't the one that closes.
  const open = useCallback(
    (configuration?: MenuConfiguration) => setConfiguration(configuration && { ...configuration }),
    [],
  )

  return (
    <MenuContext.Provider value={open}>
      {children}
      <MenuSheet configuration={configuration} onClosed={clear} />
    </MenuContext.Provider>
  )
}
