import { getLinkLabelAndUrl } from "./getLinkLabelAndUrl"

test.each([
  ["https://studs.test/om", "studs.test/om", "https://studs.test/om"],
  ["http://studs.test", "studs.test", "http://studs.test"],
  ["studs.test", "studs.test", "http://studs.test"],
  ["HTTPS://Studs.test", "Studs.test", "HTTPS://Studs.test"],
  ["httpbin.example", "httpbin.example", "http://httpbin.example"],
])("%s reads %s", (website, label, url) => {
  expect(getLinkLabelAndUrl(website)).toEqual({ label, url })
})
