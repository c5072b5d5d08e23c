/** The serial numbers of the devices that have let this machine in, from what `adb devices` prints. */
export const getDevices = (list) => [...list.matchAll(/^(\S+)\tdevice\r?$/gm)].map(([, serial]) => serial)

/**
 * Lets phones and emulators reach a port of this machine as their own "localhost". `adb` runs the tool and answers with
 * what it prints.
 */
export const forwardPort = async (adb, port) => {
  const devices = getDevices(await adb("devices"))
  await Promise.all(devices.map((serial) => adb("-s", serial, "reverse", `tcp:${port}`, `tcp:${port}`)))
}
