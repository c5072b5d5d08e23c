/*
 * Turns the error codes of failed auth mails and address checks into translated texts. Each
 * transformer comes from textOf with its own table, and a missing error or an unlisted code yields
 * the generic text.
 */
import { translate, type TxKeyPath } from "@/i18n/I18nIndex"

type ErrorWithCode = { code: string }

/**
 * Object.hasOwn keeps a code such as "toString" from matching an inherited member.
 */
const textOf = (texts: Record<string, TxKeyPath>) => (error?: ErrorWithCode) =>
  translate((error && Object.hasOwn(texts, error.code) && texts[error.code]) || "error.generic")

export const NOT_VERIFIED_ERROR = { code: "auth/account-not-verified" }

export const transformResetPasswordError = textOf({
  "0": "onboarding.reset-password.error.invalid-email",
  "1": "onboarding.reset-password.error.user-with-email-does-not-exists",
})

export const transformVerifyEmailError = textOf({
  [NOT_VERIFIED_ERROR.code]: "onboarding.verify-account.failure",
  "auth/too-many-requests": "error.authentication.cannot-handle-verification-email-request",
})

export const transformVerifyStudentEmailError = textOf({
  "0": "onboarding.verify-student-email.error.invalid-student-email",
  "1": "onboarding.verify-student-email.error.student-email-already-in-use",
})
