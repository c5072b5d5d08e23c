export type Language = "en" | "sv"

/** The same text in English and in Swedish. */
export type Text = [english: string, swedish: string]
