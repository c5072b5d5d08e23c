import { type PropsWithChildren, useEffect } from "react"
import { FormProvider, useForm } from "react-hook-form"
import type { Account } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { ZyrNodeChoice } from "@/modules/zyr-node/academics/ZyrNodeChoice"
import { resolverOf } from "@/utils/forms/resolverOf"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"
import { refusedProfiles } from "./refusedProfiles"
import { type UserProfile, useUserProfileSchema } from "./useUserProfileSchema"

/** The selects put nodes in the place of their keys. */
export type UserProfileFields = Omit<UserProfile, "orgNodeKeys"> & {
  orgNodeKeys: (ZyrNodeChoice | string | undefined)[]
}

type Context = { isSegmentationTypeYear: boolean }

const useDefaultValues = (account: Account): UserProfileFields => {
  const { subjectAreaKeys } = useStores().subjectAreaStore
  const chosenKeys = account.studentAppWorkspace?.subjectAreaKeys ?? []
  return {
    ...account.defaultFormValues,
    subjectAreas: Object.fromEntries([
      ...subjectAreaKeys.map((key) => [key, false]),
      ...chosenKeys.map((key) => [key, true]),
    ]),
    ...refusedProfiles.get(account),
  }
}

/** Makes up for a restart that would have forgotten what this editor offered again. */
const useRestartOnLeave = () => {
  const stores = useStores()
  useNavigationEvents(
    "remove",
    () => {
      const { account } = stores.accountService
      // What was refused meanwhile is for the next editor.
      if (account && !refusedProfiles.has(account)) void account.studentAppWorkspace?.restartIfDue()
    },
    [stores],
  )
}

const ProfileForm = ({ account, children }: PropsWithChildren<{ account: Account }>) => {
  const schema = useUserProfileSchema()
  const form = useForm<UserProfileFields, Context, UserProfile>({
    defaultValues: useDefaultValues(account),
    resolver: resolverOf(schema),
    context: { isSegmentationTypeYear: account.studentAppWorkspace?.segmentationType === "year" },
  })
  useEffect(() => void refusedProfiles.delete(account), [account])
  useRestartOnLeave()
  return <FormProvider {...form}>{children}</FormProvider>
}

/** One form for all screens that edit the student's profile. What isn't saved goes with it. */
export const UserProfileFormProvider = ({ children }: PropsWithChildren) => {
  const { account } = useStores().accountService
  return account ? <ProfileForm account={account}>{children}</ProfileForm> : null
}
