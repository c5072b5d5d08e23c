/*
 * Makes a form for each outside registry from the same fields; only the instructions differ.
 */
import type { TxKeyPath } from "@/i18n/I18nIndex"
import { SyncMembershipFields, type SyncMembershipFieldsProps } from "./SyncMembershipFields"

/**
 * Has to be called outside of rendering, as it is below. Each call makes a new component type, and
 * a new type at every render would mount the fields afresh.
 */
const createSyncForm = (instructionsTx: TxKeyPath) => {
  const SyncForm = (props: Omit<SyncMembershipFieldsProps, "instructionsTx">) => (
    <SyncMembershipFields instructionsTx={instructionsTx} {...props} />
  )
  return SyncForm
}

export const SyncMemlistMembershipForm = createSyncForm("add-membership-screen.memlist-instructions")
export const SyncMontaniaMembershipForm = createSyncForm("add-membership-screen.montania-instructions")
export const SyncUnicoreMembershipForm = createSyncForm("add-membership-screen.unicore-instructions")

/** What each outside registry needs to know to find a member. */
export const syncForms = {
  memlist: SyncMemlistMembershipForm,
  montania: SyncMontaniaMembershipForm,
  unicore: SyncUnicoreMembershipForm,
}
