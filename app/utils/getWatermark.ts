const hashText = (text: string) =>
  Array.from(text).reduce((hash, character) => (Math.imul(hash, 31) + character.charCodeAt(0)) | 0, 0)

/** Picks the colours of an avatar's placeholder from its owner's key: -3 to 3, the same at every run. */
export const getWatermark = (key: string) => hashText(key.slice(-4, -1)) % 4
