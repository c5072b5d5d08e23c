import type { TxKeyPath } from "@/i18n/I18nIndex"

/** The sign-in failures to expect, with their texts. */
export const signInErrors: Record<string, TxKeyPath> = {
  "auth/invalid-email": "error.authentication.invalid-email",
  "auth/user-not-found": "error.authentication.user-not-found",
  "auth/wrong-password": "error.authentication.wrong-password",
  // The provider names neither the address nor the password where it guards against guessing.
  "auth/invalid-credential": "error.authentication.wrong-password",
  "auth/too-many-requests": "error.authentication.too-many-requests",
  "auth/invalid-user-role": "error.authentication.invalid-user-role",
  "auth/unable-to-verify-user-role": "error.generic",
}
