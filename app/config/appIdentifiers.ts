/** How the stores and the systems of phones know the app. Also read by `app.config.ts`, outside the app. */
export const appIdentifiers = {
  development: identifiersOf("development"),
  testing: identifiersOf("testing"),
  staging: identifiersOf("staging"),
  backdoor: identifiersOf("backdoor"),
  production: { BUNDLE_ID: "example.kivo.student", PACKAGE_NAME: "example.kivo.studentapp" },
}

function identifiersOf(channel: string) {
  const identifier = `example.kivo.kivo.${channel}`
  return { BUNDLE_ID: identifier, PACKAGE_NAME: identifier }
}
