const group = () =>
  Math.floor((1 + Math.random()) * 0x10000)
    .toString(16)
    .slice(1)

/** An id for traces and local keys. It can be guessed, so it must never serve as a secret. */
export const generateUid = (prefix?: string) => {
  const uid = [group(), group(), group(), group()].join("-")
  return prefix ? `${prefix}_${uid}` : uid
}
