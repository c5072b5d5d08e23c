/** Phones have no such keys. */
export const waitsForSpace: object = {}
