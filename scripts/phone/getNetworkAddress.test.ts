/*
 * Checks which interface's address is chosen, by name, family and range.
 */
import { getNetworkAddress } from "./getNetworkAddress.mjs"

const on = (address: string, family = "IPv4") => ({ address, family, internal: address === "127.0.0.1" })

test("a phone finds the Mac in the network that both are in", () => {
  const virtual = { lo0: [on("127.0.0.1")], utun3: [on("10.8.0.2")], bridge100: [on("192.168.64.1")] }
  // Addresses in 169.254 are link-local, so en5 is passed over although its name fits.
  const unused = { en5: [on("169.254.3.4")] }
  expect(getNetworkAddress({ ...virtual, ...unused })).toBeUndefined()
  expect(getNetworkAddress({ ...virtual, ...unused, en0: [on("fe80::1", "IPv6"), on("10.0.0.9")] })).toBe(
    "10.0.0.9",
  )
})
