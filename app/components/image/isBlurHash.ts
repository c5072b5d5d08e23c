const DIGITS = "0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz#$%*+,-.:;=?@[]^_{|}~"

/** Whether a blur hash can be decoded: its first digit tells how long it is. Drawing any other one fails. */
export const isBlurHash = (text: string) => {
  const digits = Array.from(text, (character) => DIGITS.indexOf(character))
  const [size = -1] = digits
  const colorCount = (Math.floor(size / 9) + 1) * ((size % 9) + 1)
  return !digits.includes(-1) && text.length === 4 + 2 * colorCount
}
