import { translate } from "@/i18n/I18nIndex"
import { generateUid } from "@/utils/generateUid"
import type { DeviceCalendars } from "./contract"
import { createEventFile } from "./createEventFile"

const downloadFile = (name: string, content: string) => {
  const link = document.createElement("a")
  link.href = URL.createObjectURL(new Blob([content], { type: "text/calendar;charset=utf-8" }))
  link.download = name
  link.click()
  // The browser may start to read it only later.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000)
}

/** Pages reach no calendar. They hand out the event as a file, which the user's own calendar opens. */
export const deviceCalendars: DeviceCalendars = {
  checkPermission: async () => "authorized",
  requestPermission: async () => "authorized",
  findCalendars: async () => [
    {
      id: "file",
      title: translate("activity.add-to-calendar.file"),
      color: "transparent",
      allowsModifications: true,
    },
  ],
  saveEvent: async (title, details) => {
    const name = title.replace(/[^\p{L}\p{N}]+/gu, " ").trim() || "event"
    downloadFile(`${name}.ics`, createEventFile({ ...details, title, uid: generateUid() }))
  },
  savedTx: "activity.add-to-calendar.file-saved",
}
