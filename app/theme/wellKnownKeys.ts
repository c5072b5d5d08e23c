// Server records that the app knows by identity.

export const CompanyKey = {
  Talvenor: "aa6daeb7-a542-40d8-bc8c-9c5a41b5acac",
  Quovista: "f71d54ab-b9e2-435b-b6b2-67f583e41c06",
  Velkaria: "LLx2bhTQjrL26qL5BjCW",
  Kivo: "GjT2Uar72wa1hiSD4jKU",
  Korvex: "ef534221-11b2-4955-8a19-c34d0f0287b3",
  Drovenna: "u8Qgb41sV9czDL8JmUIM",
  Quazzo: "a3C1DWNfKEOfmG3CLw8l",
} as const

/** Company ads of the insurance partner's campaign. */
export const BoosterKey = {
  BrovantaAug24Feed: "3930733d-d7c0-46a6-938c-32ce5b12939f",
  BrovantaAug24Carousel: "0cea21b1-63af-4835-b58c-8f38be992cb0",
  /** In the test environments. */
  BrovantaAug24Test: "3c2574e7-01a6-48ab-a82d-42491d5b5185",
} as const

export const OfferKey = {
  QVHuntSep24Sweden: "80a9caa5-217c-4d9c-ba18-3ac3360012fc",
  QVHuntSep24Finland: "d1d7b2fa-6a32-430e-9b31-21d13a71f13b",
  QVHuntSep24Norway: "548bbeb7-9913-49bd-9050-a7423bc6ff65",
  BrovantaAug24: "1f5acc03-6eca-4264-add8-2054b6fd3fc8",
} as const

/** The country nodes at the top of the organisation tree. */
export const OrgNodeKey = {
  Sweden: "-KouqULtbLirwuD5cBYD",
  Denmark: "-LgqkjhHmRdMnBoi1ja6",
  Finland: "9e60e162-034d-4c1c-87b9-af2282106ca3",
  Norway: "-LY7OULVQNQI3tMxCjBz",
} as const
