/*
 * Builds the schema that turns raw form values into a profile, on top of the shared academic
 * rules. Saving also casts the account's values with it before comparing, so its transforms decide
 * what counts as a change.
 */
import { useMemo } from "react"
import { string } from "yup"
import type { StudyLevel } from "@/models/zyr-node/StudyLevelModel"
import { academicsSchema, orgNodeKeysSchema } from "@/modules/zyr-node/academics/academicsSchema"
import { useSubjectAreasSchema } from "@/modules/zyr-node/academics/useSubjectAreasSchema"
import { required } from "@/utils/forms/required"
import {
  ACCOUNT_BIO_MAX_LENGTH,
  ACCOUNT_FIRST_NAME_MAX_LENGTH,
  ACCOUNT_FOOD_PREFERENCES_MAX_LENGTH,
  ACCOUNT_LAST_NAME_MAX_LENGTH,
} from "./accountLimits"

/** What a valid form gives. */
export type UserProfile = {
  firstName: string
  lastName: string
  bio: string | null
  foodPreferences: string | null
  semester: number
  studyLevel: StudyLevel
  /** From the country down. */
  orgNodeKeys: string[]
  subjectAreas: Record<string, boolean>
}

/**
 * Trimming comes first, so a text of mere blanks ends as null and equals one never entered. The
 * limit applies to what is left after trimming.
 */
const optionalText = (maxLength: number) =>
  string()
    .trim()
    .transform((text: string | null) => text || null)
    .nullable()
    .max(maxLength)

const profileSchema = academicsSchema.shape({
  // Whoever stays where they are needn't go further down from there.
  orgNodeKeys: orgNodeKeysSchema.transform((keys: unknown[]) => keys.filter((key) => key !== undefined)),
  firstName: string().trim().max(ACCOUNT_FIRST_NAME_MAX_LENGTH).required(required),
  lastName: string().trim().max(ACCOUNT_LAST_NAME_MAX_LENGTH).required(required),
  bio: optionalText(ACCOUNT_BIO_MAX_LENGTH),
  foodPreferences: optionalText(ACCOUNT_FOOD_PREFERENCES_MAX_LENGTH),
})

export const useUserProfileSchema = () => {
  const subjectAreas = useSubjectAreasSchema()
  // Keeps the same schema object between renders until the subject areas' schema changes.
  return useMemo(() => profileSchema.shape({ subjectAreas }), [subjectAreas])
}
