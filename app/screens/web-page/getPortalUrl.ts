/** The page of the student portal, signed in. */
export const getPortalUrl = (path: string, customToken: string) =>
  `${__ENV__.STUD_DASH_URL}${path.startsWith("/") ? "" : "/"}${path}?customToken=${customToken}`
