/*
 * Finds the fields of a submitted profile that differ from what the form was given, has the caller
 * save them and waits for the answers. If one is false, the fields that the account doesn't hold
 * are stored as entered for the next editor, and a dialog opens. Two maps by account link the
 * forms: one has the refused entries, the other the last save of each field, so that a late
 * refusal of an older save can't override a newer one.
 */
import { compareStructural } from "mobx"
import { useContext } from "react"
import { useFormContext } from "react-hook-form"
import { useDialog } from "@/components/dialog/useDialog"
import type { Account } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { getNodeKeys } from "@/modules/zyr-node/academics/getNodeKeys"
import { navigationRef } from "@/utils/navigation/navigationRef"
import { getProfileFields } from "./getProfileFields"
import { GivenProfileContext } from "./GivenProfileContext"
import { refusedProfiles } from "./refusedProfiles"
import { type UserProfile, useUserProfileSchema } from "./useUserProfileSchema"
import type { UserProfileFields } from "./UserProfileFormProvider"

type Name = keyof UserProfile
type Saving = Promise<boolean | undefined> | undefined

/** By field. Only these tell how it went. */
const latestSaves = new WeakMap<Account, Partial<Record<Name, object>>>()

/**
 * Gives a function that saves what the student has changed in a profile form, which closes meanwhile. When something is
 * refused, it says so wherever the student is by then, and hands it back to the editor.
 */
export const useProfileSaving = () => {
  const { accountService, subjectAreaStore } = useStores()
  const { account } = accountService
  const { getValues } = useFormContext<UserProfileFields>()
  const given = useContext(GivenProfileContext)
  const schema = useUserProfileSchema()
  const tellFailure = useDialog({
    titleTx: "error.generic",
    buttons: [
      {
        tx: "settings.user-details.header-text",
        onPress: () => navigationRef.navigate("profileEditorStack", { screen: "profileEditor" }),
      },
    ],
  })

  return async (profile: UserProfile, save: (changes: Partial<UserProfile>) => Saving[]) => {
    if (!account || !given) return
    const isSegmentationTypeYear = account.studentAppWorkspace?.segmentationType === "year"
    // Both sides of a comparison need the same cast, or "Lind " and "Lind" would differ. Without
    // asserting, a value that doesn't fit the schema passes instead of throwing.
    const clean = (fields: UserProfileFields) =>
      schema.cast(fields, { assert: false, context: { isSegmentationTypeYear } }) as UserProfile
    const before = clean(given)
    const isSame = (a: UserProfile, b: UserProfile) => (name: Name) => compareStructural(a[name], b[name])
    const pick = <Fields extends object>(fields: Fields, names: Name[]) =>
      Object.fromEntries(names.map((name) => [name, fields[name as keyof Fields]])) as Partial<Fields>

    // A form that was opened while a save was out has begun with what was refused since.
    const refusedBefore = refusedProfiles.get(account) ?? {}
    refusedProfiles.delete(account)
    const isUnchanged = isSame(profile, before)
    const names = (Object.keys(profile) as Name[]).filter(
      (name) => name in refusedBefore || !isUnchanged(name),
    )
    const changes = pick(profile, names)
    // The changes object itself marks this save. If a later one sends only the bio, this one still
    // answers for its other fields.
    latestSaves.set(account, {
      ...latestSaves.get(account),
      ...Object.fromEntries(names.map((name) => [name, changes])),
    })
    // Copied before the wait, since the form may change or close meanwhile. The next form needs
    // these raw values: study year 3, not the cast semester 5.
    const fields = { ...getValues() }
    const areSaved = await Promise.all(save(changes))
    // An answer of undefined is no refusal.
    if (!areSaved.includes(false)) return

    // The answers don't say which field they concern, so the account is read afresh: what equals
    // the submitted profile by now counts as saved.
    const isSaved = isSame(profile, clean(getProfileFields(account, subjectAreaStore.subjectAreaKeys)))
    const refused = names.filter((name) => latestSaves.get(account)?.[name] === changes && !isSaved(name))
    if (refused.length === 0) return
    const entered = { ...fields, orgNodeKeys: getNodeKeys(fields.orgNodeKeys) }
    refusedProfiles.set(account, { ...refusedProfiles.get(account), ...pick(entered, refused) })
    tellFailure()
  }
}
