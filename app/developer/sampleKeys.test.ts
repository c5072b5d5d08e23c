/*
 * Checks the sample keys against the state of the local backend, so that a record renamed there
 * fails here before a developer screen comes up empty.
 */
import { createState } from "../../backend/createState"
import { accountRecord } from "../../backend/records/accountRecord"
import { openApplication } from "../../backend/records/membershipTypeRecord"
import { sampleKeys } from "./sampleKeys"

const state = createState()

test.each(Object.entries(sampleKeys))("the local backend has the sample %s", (_, key) => {
  // Searching the serialised state for Key":"club-night" finds the value under any property whose
  // name ends in Key.
  expect(JSON.stringify(state)).toContain(`Key":"${key}"`)
})

test("the sample student has applied for the sample membership, and belongs to the sample node", () => {
  const ada = state.accounts.find(({ email }) => email === "ada@kivo.test")!
  expect(openApplication(state, ada.userKey, sampleKeys.membershipType)).toBeDefined()
  expect(JSON.stringify(accountRecord(state, ada))).toContain(`"orgNodeKey":"${sampleKeys.zyrNode}"`)
})
