/*
 * Connects the form to the membership type, which supplies the source for the defaults, the reset
 * that useFormChange is given, and the request. The request isn't awaited, so a submit is over
 * before its outcome is known.
 */
import { Keyboard } from "react-native"
import { useForm } from "react-hook-form"
import type { MembershipType } from "@/models/membership/MembershipTypeModel"
import { isSyncMembershipForm } from "@/models/membership/SyncMembershipForm"
import { resolverOf } from "@/utils/forms/resolverOf"
import { useFormChange } from "@/utils/forms/useFormChange"
import { type AddMembershipForm, addMembershipSchema, getDefaultValues } from "./addMembershipForm"

export const useAddMembershipForm = (membershipType: MembershipType) => {
  const form = useForm<AddMembershipForm>({
    defaultValues: getDefaultValues(membershipType.source),
    resolver: resolverOf(addMembershipSchema),
  })
  useFormChange(form, membershipType.resetAddMembershipError)
  const submit = form.handleSubmit((values) => {
    Keyboard.dismiss()
    // The guard narrows the values to the kind that syncMembership takes.
    if (isSyncMembershipForm(values)) void membershipType.syncMembership(values)
  })
  return { form, submit }
}
