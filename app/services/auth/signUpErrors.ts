import type { TxKeyPath } from "@/i18n/I18nIndex"

/** The failures to expect when an account is created, with their texts. */
export const signUpErrors: Record<string, TxKeyPath> = {
  "auth/email-already-in-use": "error.authentication.email-already-in-use",
  "auth/requires-recent-login": "error.authentication.requires-recent-login",
  "auth/weak-password": "error.authentication.weak-password",
  "auth/email-already-exists": "error.authentication.email-already-in-use",
  "auth/invalid-password": "error.authentication.weak-password",
}
