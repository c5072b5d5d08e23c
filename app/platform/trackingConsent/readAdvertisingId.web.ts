/** Browsers have none. */
export const readAdvertisingId = (): string | null => null
