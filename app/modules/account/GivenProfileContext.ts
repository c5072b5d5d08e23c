import { createContext } from "react"
import type { UserProfileFields } from "./UserProfileFormProvider"

/** What the account held when the form around was opened. The form itself may have begun with refused changes. */
export const GivenProfileContext = createContext<UserProfileFields | undefined>(undefined)
