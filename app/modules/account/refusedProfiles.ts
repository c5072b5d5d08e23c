import type { Account } from "@/models/ModelsIndex"
import type { UserProfileFields } from "./UserProfileFormProvider"

/** What students had entered when the server refused it. The next editor starts with it. */
export const refusedProfiles = new WeakMap<Account, Partial<UserProfileFields>>()
