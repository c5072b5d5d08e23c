/*
 * Pairs texts with whether they can be decoded, such as `00HV6n`, whose first digit 0 asks for 4 +
 * 2 * 1 = 6 characters.
 */
import { isBlurHash } from "./isBlurHash"

test.each([
  ["LEHV6nWB2yk8pyo0adR*.7kCMdnj", true],
  ["00HV6n", true],
  ["LEHV6nWB2yk8", false],
  ["LEHV6nWB2yk8pyo0adR*.7kCMdn ", false],
  ["not a hash", false],
  ["0", false],
  ["", false],
])("%p can be decoded: %s", (text, expected) => expect(isBlurHash(text)).toBe(expected))
