/*
 * Turns the code of a failed sign-up into the key of a text, with a generic one for a code that is
 * missing or unknown.
 */
import type { TxKeyPath } from "@/i18n/I18nIndex"
import { signUpErrors } from "@/services/auth/AuthIndex"

const texts: Record<string, TxKeyPath> = {
  ...signUpErrors,
  "0": "error.authentication.email-already-in-use",
  "1": "error.authentication.invalid-email",
  '"email" must be a valid email': "error.authentication.invalid-email",
}

/**
 * Own keys alone count, so a code such as "toString" doesn't find an inherited property.
 */
export const getSignUpErrorTx = (code?: string): TxKeyPath =>
  (code && Object.hasOwn(texts, code) && texts[code]) || "error.generic"
