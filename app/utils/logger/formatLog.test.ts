/*
 * Pins the console text for each kind of value, including a masked password and a value that JSON
 * can't write.
 */
import { formatLog } from "./formatLog"

/**
 * Contains itself, which makes `JSON.stringify` throw.
 */
const endless: { self?: unknown } = {}
endless.self = endless

test.each([
  ["text", "text"],
  [{ a: [1] }, '{\n  "a": [\n    1\n  ]\n}'],
  [null, "null"],
  [12, "12"],
  [false, "false"],
  [undefined, "undefined"],
  [{ password: "kivo-sample" }, '{\n  "password": true\n}'],
  [endless, "[object Object]"],
])("writes %p", (value, text) => expect(formatLog(value)).toBe(text))
