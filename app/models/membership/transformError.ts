import { translate } from "@/i18n/I18nIndex"

const MEMBER_NOT_FOUND = "0"

/** Says why a membership could not be connected. */
export const transformError = (code: string | undefined): string =>
  translate(
    code === MEMBER_NOT_FOUND ? "add-membership-screen.error.membership-member-not-found" : "error.generic",
  )
