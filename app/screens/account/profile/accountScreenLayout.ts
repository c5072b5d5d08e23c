/** Between the sections of the profile. */
export const ACCOUNT_SCREEN_GAP = "contentMarginMd"
