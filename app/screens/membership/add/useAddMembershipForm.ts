import { yupResolver } from "@hookform/resolvers/yup"
import { Keyboard } from "react-native"
import { type Resolver, useForm } from "react-hook-form"
import type { MembershipType } from "@/models/membership/MembershipTypeModel"
import { isSyncMembershipForm } from "@/models/membership/SyncMembershipForm"
import { type AddMembershipForm, addMembershipSchema, getDefaultValues } from "./addMembershipForm"

export const useAddMembershipForm = (membershipType: MembershipType) => {
  const form = useForm<AddMembershipForm>({
    defaultValues: getDefaultValues(membershipType.source),
    resolver: yupResolver(addMembershipSchema) as unknown as Resolver<AddMembershipForm>,
  })
  const submit = form.handleSubmit((values) => {
    Keyboard.dismiss()
    if (isSyncMembershipForm(values)) void membershipType.syncMembership(values)
  })
  return { form, submit }
}
