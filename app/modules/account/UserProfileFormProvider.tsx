/*
 * Provides one form for the signed-in account and, beside it, the values that the account held at
 * the time. The form starts with those values, overlaid with whatever an earlier refusal left
 * behind. Saving measures changes against the given values and not against the form's defaults, so
 * refused entries count as changes without being touched.
 */
import { type PropsWithChildren, useEffect, useState } from "react"
import { FormProvider, useForm } from "react-hook-form"
import { useOpenChange } from "@/hooks/useOpenChange"
import type { Account } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { ZyrNodeChoice } from "@/modules/zyr-node/academics/ZyrNodeChoice"
import { resolverOf } from "@/utils/forms/resolverOf"
import { getProfileFields } from "./getProfileFields"
import { GivenProfileContext } from "./GivenProfileContext"
import { refusedProfiles } from "./refusedProfiles"
import { type UserProfile, useUserProfileSchema } from "./useUserProfileSchema"

/** The selects put nodes in the place of their keys. */
export type UserProfileFields = Omit<UserProfile, "orgNodeKeys"> & {
  orgNodeKeys: (ZyrNodeChoice | string | undefined)[]
}

type Context = { isSegmentationTypeYear: boolean }

const ProfileForm = ({ account, children }: PropsWithChildren<{ account: Account }>) => {
  const { subjectAreaKeys } = useStores().subjectAreaStore
  // The initialiser runs on mount only, so an account that changes while the form is open doesn't
  // shift what changes are measured against.
  const [given] = useState(() => getProfileFields(account, subjectAreaKeys))
  const schema = useUserProfileSchema()
  const form = useForm<UserProfileFields, Context, UserProfile>({
    defaultValues: { ...given, ...refusedProfiles.get(account) },
    resolver: resolverOf(schema),
    context: { isSegmentationTypeYear: account.studentAppWorkspace?.segmentationType === "year" },
  })
  // By now useForm has read the entry. One that turns up later, while this form is open, therefore
  // comes from a save that failed since, and its fields are sent again.
  useEffect(() => void refusedProfiles.delete(account), [account])
  // What is typed here, or was refused before.
  useOpenChange()
  return (
    <GivenProfileContext value={given}>
      <FormProvider {...form}>{children}</FormProvider>
    </GivenProfileContext>
  )
}

/** One form for all screens that edit the student's profile. What isn't saved goes with it. */
export const UserProfileFormProvider = ({ children }: PropsWithChildren) => {
  const { account } = useStores().accountService
  return account ? <ProfileForm account={account}>{children}</ProfileForm> : null
}
