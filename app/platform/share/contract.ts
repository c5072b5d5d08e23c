/**
 * Offers a text to the system's other apps. Ends when the sheet closes, and tells whether the user shared, and
 * through which app where the system says so.
 */
export type OpenShareSheet = (message: string) => Promise<{ isShared: boolean; method?: string | null }>
