import { parseAddress } from "./parseAddress"

test.each([
  ["https://studs.test/om", "https://studs.test/om"],
  ["studs.test/om", "http://studs.test/om"],
  ["mailto:a@studs.test", "mailto:a@studs.test"],
  ["tel:+46701234567", "tel:+46701234567"],
])("%s opens", (address, href) => {
  expect(parseAddress(address).href).toBe(href)
})

test.each([
  "javascript:alert(1)",
  " JavaScript:alert(1)",
  "file:///etc/passwd",
  "intent:x",
  "otherapp://pay",
])("%s doesn't open", (address) => {
  expect(() => parseAddress(address)).toThrow()
})
