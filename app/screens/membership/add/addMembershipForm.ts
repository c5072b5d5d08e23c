/*
 * Defines the values, defaults and validation of the form that adds a membership, all of them
 * depending on the source. Sources other than "kivo" start with an empty personal number.
 */
import { object, string } from "yup"
import { translate } from "@/i18n/I18nIndex"
import { isSyncMembershipForm, type SyncMembershipForm } from "@/models/membership/SyncMembershipForm"
import {
  MEMBERSHIP_TYPE_SOURCES,
  type MembershipTypeSource,
} from "@/services/api/membership/membershipTypeSources"
import { required } from "@/utils/forms/required"

/**
 * Checks length and characters only, not the date: "19200101+1234" has 13 characters and passes,
 * "920101 1234" fails because of its space.
 */
const PERSONAL_NUMBER = /^[a-zA-Z0-9\-+]{10,13}$/

export type AddMembershipForm = SyncMembershipForm | { source: "kivo"; fields: object }

export const getDefaultValues = (source: MembershipTypeSource): AddMembershipForm =>
  source === "kivo" ? { source, fields: {} } : { source, fields: { personalNumber: "" } }

const syncFields = object({
  personalNumber: string()
    .trim()
    .matches(PERSONAL_NUMBER, () => translate("add-membership-screen.error.invalid-personal-number"))
    .required(required),
})

export const addMembershipSchema = object({
  source: string().oneOf(MEMBERSHIP_TYPE_SOURCES).required(),
  fields: object().when("source", {
    is: (source: string) => isSyncMembershipForm({ source }),
    then: () => syncFields,
  }),
})
