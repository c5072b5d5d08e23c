import { createContext } from "react"

/** Opens one of the app's own links inside the app, and tells whether it could. The navigator provides it. */
export const OwnLinkContext = createContext<((url: string) => Promise<boolean>) | undefined>(undefined)
