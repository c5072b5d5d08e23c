import type { DeviceCalendars } from "./contract"

const fail = async () => {
  throw new Error("This build has no access to the device's calendars")
}

export const deviceCalendars: DeviceCalendars = {
  checkPermission: async () => "authorized",
  requestPermission: async () => "authorized",
  findCalendars: fail,
  saveEvent: fail,
  savedTx: "activity.add-to-calendar.success",
}
