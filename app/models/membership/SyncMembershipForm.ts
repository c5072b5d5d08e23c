import {
  EXTERNAL_MEMBERSHIP_TYPE_SOURCES,
  type ExternalMembershipTypeSource,
} from "@/services/api/membership/membershipTypeSources"

/** What a student fills in to connect a membership that an outside registry keeps. */
export type SyncMembershipForm = {
  source: ExternalMembershipTypeSource
  fields: { personalNumber: string }
}

export const isSyncMembershipForm = (
  form: { source?: string } | null | undefined,
): form is SyncMembershipForm =>
  (EXTERNAL_MEMBERSHIP_TYPE_SOURCES as readonly unknown[]).includes(form?.source)
