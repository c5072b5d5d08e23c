/*
 * Checks that the path gets a leading slash if it has none, and the token as its query.
 */
import { getPortalUrl } from "./getPortalUrl"

test.each([
  ["", "/"],
  ["/department-settings", "/department-settings"],
  ["activities/edit-activity/a1", "/activities/edit-activity/a1"],
])("the path %j opens %s on the portal", (path, page) => {
  expect(getPortalUrl(path, "to.ken")).toBe(`${__ENV__.STUD_DASH_URL}${page}?customToken=to.ken`)
})
