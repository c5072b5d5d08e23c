import { object, string } from "yup"
import { GUARDED_SCHOOL_EMAIL_DOMAIN } from "@/config/buildSettings"
import { translate } from "@/i18n/I18nIndex"
import { GUARDED_SCHOOL_KEYS, OrgNodeStep } from "@/models/ModelsIndex"
import { emailSchema } from "@/utils/forms/emailSchema"
import { required } from "@/utils/forms/required"

const schoolDomains = ["@", "@student."].map((start) => start + GUARDED_SCHOOL_EMAIL_DOMAIN)

/** Who the student is. Some schools ask for an address of theirs, so this looks at `orgNodeKeys` as well. */
export const personalDetailsSchema = object({
  firstName: string().trim().required(required),
  lastName: string().trim().required(required),
  email: emailSchema.lowercase().test(
    "school-email",
    () => translate("onboarding.set-personal-details.error.not-school-email"),
    (email, { parent }) => {
      const school = parent.orgNodeKeys?.[OrgNodeStep.School]
      return !GUARDED_SCHOOL_KEYS.includes(school) || schoolDomains.some((domain) => email.endsWith(domain))
    },
  ),
})
