/*
 * Shares the store of overlay layers; null means no provider.
 */
import { createContext } from "react"
import type { Portals } from "./createPortals"

export const PortalsContext = createContext<Portals | null>(null)
