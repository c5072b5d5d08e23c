import { object, string } from "yup"
import { GUARDED_SCHOOL_EMAIL_DOMAIN } from "@/config/buildSettings"
import { translate } from "@/i18n/I18nIndex"
import { GUARDED_SCHOOL_KEYS, OrgNodeStep } from "@/models/ModelsIndex"
import { required } from "@/modules/zyr-node/academics/academicsSchema"

const schoolDomains = ["@", "@student."].map((start) => start + GUARDED_SCHOOL_EMAIL_DOMAIN)

/** Who the student is. Some schools ask for an address of theirs, so this looks at `orgNodeKeys` as well. */
export const personalDetailsSchema = object({
  firstName: string().trim().required(required),
  lastName: string().trim().required(required),
  email: string()
    .trim()
    .lowercase()
    .required(required)
    .email(() => translate("error.invalid-email"))
    .test(
      "school-email",
      () => translate("onboarding.set-personal-details.error.not-school-email"),
      (email, { parent }) => {
        const school = parent.orgNodeKeys?.[OrgNodeStep.School]
        return !GUARDED_SCHOOL_KEYS.includes(school) || schoolDomains.some((domain) => email.endsWith(domain))
      },
    ),
})
