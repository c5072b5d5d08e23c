import { withScheme } from "./withScheme"

test.each([
  ["httpbin.example", "http://httpbin.example"],
  ["kivo.example:8080/ball", "http://kivo.example:8080/ball"],
  ["HTTPS://kivo.example", "HTTPS://kivo.example"],
  ["tel:0701234567", "tel:0701234567"],
  ["mailto:ada@kivo.test", "mailto:ada@kivo.test"],
  ["itms-apps://store", "itms-apps://store"],
  ["javascript:alert(1)", "javascript:alert(1)"],
])("%s opens %s", (address, url) => {
  expect(withScheme(address)).toBe(url)
})
