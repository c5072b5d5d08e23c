/*
 * Checks for each build channel which flags end up on, given the server's answer and the flags
 * that the build activates itself.
 */
import { installChannel } from "@/config/installChannel"

import { featureFlagsMapper } from "./featureFlagsMapper"

// MAINTENANCE is listed to show that the build can't switch it on: it is on only in the case where
// the server sends it.
jest.mock("@/config/buildSettings", () => ({
  ACTIVATE_FEATURE_FLAGS: ["MAINTENANCE", "PROD_STUD_APP_DEBUGGER", "UNICORE"],
}))

afterAll(() => installChannel("development"))

const flagsThatAreOn = (dto: object) =>
  Object.entries(featureFlagsMapper(dto)).flatMap(([flag, isOn]) => (isOn ? flag : []))

test.each([
  ["development", {}, ["UNICORE"]],
  ["staging", { PROD_STUD_APP_DEBUGGER: true }, ["UNICORE"]],
  ["production", {}, ["PROD_STUD_APP_DEBUGGER", "UNICORE"]],
  [
    "testing",
    { MAINTENANCE: 1, QV_HUNT: "yes", INTEGRITY: 0, PLG_OFFER: "" },
    ["QV_HUNT", "MAINTENANCE", "UNICORE"],
  ],
])("in %s, %j switches on %j", (channel, dto, flags) => {
  installChannel(channel)
  expect(flagsThatAreOn(dto).sort()).toEqual([...flags].sort())
})
