/*
 * Validates and tidies the fields of a transfer by e-mail before they are sent.
 */
import { object, ref, string } from "yup"
import { emailSchema } from "@/utils/forms/emailSchema"
import { required } from "@/utils/forms/required"

/**
 * Transforms run in the order they are added: preferences of "  " are first trimmed to "" and then
 * become null.
 */
export const transferTicketByEmailSchema = object({
  firstName: string().trim().required(required),
  lastName: string().trim().required(required),
  email: emailSchema,
  emailConfirmation: string()
    .trim()
    .oneOf([ref("email")], "Emails must match")
    .required(required),
  foodPreferences: string()
    .trim()
    .transform((text: string | null) => text || null)
    .nullable()
    .default(null),
})
