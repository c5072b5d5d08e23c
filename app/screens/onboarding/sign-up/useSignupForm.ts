/*
 * Builds the form behind the sign-up pages: its rules, joined from the academics, personal
 * details, account and subject area schemas, and its starting values. `useOnboardingForm` turns
 * both into a react-hook-form form, whose fields follow `SignupFields` and whose valid result is a
 * `CreateUserForm`.
 */
import { useMemo } from "react"
import { object, string } from "yup"
import { translate } from "@/i18n/I18nIndex"
import { LANGUAGES } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { CreateUserForm } from "@/services/api/account/createUser"
import { academicsSchema } from "@/modules/zyr-node/academics/academicsSchema"
import type { ZyrNodeChoice } from "@/modules/zyr-node/academics/ZyrNodeChoice"
import { required } from "@/utils/forms/required"
import { useOnboardingForm } from "../steps/useOnboardingForm"
import { useSubjectAreasSchema } from "@/modules/zyr-node/academics/useSubjectAreasSchema"
import { personalDetailsSchema } from "./personalDetailsSchema"

/**
 * While the form is being filled in, `orgNodeKeys` holds the choices themselves, not what is
 * submitted for them.
 */
export type SignupFields = Omit<CreateUserForm, "orgNodeKeys"> & { orgNodeKeys: ZyrNodeChoice[] }

/**
 * Passwords of 8 to 50 characters pass, both ends included. The messages are functions, so they
 * are translated when a check fails and not when the module loads.
 */
const accountSchema = object({
  language: string().oneOf(LANGUAGES).required(required),
  password: string()
    .required(required)
    .min(8, () => translate("error.password.too-short"))
    .max(50, () => translate("error.password.too-long")),
})

/** The form that all sign-up pages share. The subject areas have to be there by now. */
export const useSignupForm = () => {
  const { settingsStore, subjectAreaStore } = useStores()
  const subjectAreas = useSubjectAreasSchema()
  // The other schemas are module constants, so a change in the subject area rules is the one
  // reason to build this again.
  const schema = useMemo(
    () => academicsSchema.concat(personalDetailsSchema).concat(accountSchema).shape({ subjectAreas }),
    [subjectAreas],
  )
  // Each known subject area starts unticked: the keys `a` and `b` give `{ a: false, b: false }`.
  return useOnboardingForm<SignupFields, CreateUserForm>(schema, {
    email: "",
    firstName: "",
    lastName: "",
    language: settingsStore.language,
    orgNodeKeys: [],
    password: "",
    semester: 1,
    studyLevel: "bachelor",
    subjectAreas: Object.fromEntries(subjectAreaStore.subjectAreaKeys.map((key) => [key, false])),
  })
}
