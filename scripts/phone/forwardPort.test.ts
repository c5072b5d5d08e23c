import { forwardPort } from "./forwardPort.mjs"

test("forwards the port of every device that lets this machine in", async () => {
  const list =
    "List of devices attached\nemulator-5554\tdevice\nR58M\tunauthorized\n192.168.1.7:5555\tdevice\n"
  const adb = jest.fn(async (..._options: string[]) => list)
  await forwardPort(adb, "4100")
  // The first call is the one that asks for the devices.
  expect(adb.mock.calls.slice(1)).toEqual(
    ["emulator-5554", "192.168.1.7:5555"].map((serial) => ["-s", serial, "reverse", "tcp:4100", "tcp:4100"]),
  )
})
