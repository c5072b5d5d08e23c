/** Browsers have no system-wide consent to ask for, and the app tracks nobody in them. */
export const requestTrackingConsent = async (): Promise<void> => {}
