/*
 * Builds an activity for the gallery's cards out of plain observable values, without a store. The
 * number of hosts decides the names, the cover and the cohost fields, and whatever the caller
 * passes in fields replaces any of them.
 */
import { observable } from "mobx"
import type { Activity } from "@/models/ModelsIndex"
import { sampleImages } from "./images"

const names = ["The student choir", "Mechanical engineering section", "Kodkvinnor", "Radio Fyris"]

const createHost = (name: string, index: number) => ({
  key: name,
  name,
  logo: sampleImages[index] ?? null,
  avatarFallback: { text: name, watermark: index },
})

/** As much of an activity as its cards read. */
export const sampleActivity = (title: string, hostCount: number, fields: object = {}) => {
  const hosts = names.slice(0, hostCount).map(createHost)
  // With three hosts this holds three avatars: avatarGroup takes them all, cohostAvatarGroup skips
  // the first and takes the other two.
  const avatars = hosts.map(({ logo, avatarFallback }) => ({
    source: logo?.get("md"),
    fallback: avatarFallback,
    borderWidth: 2,
  }))
  const activity = observable({
    key: title,
    title,
    coverImage: sampleImages[hostCount],
    formattedTimeRange: "Thu 12 Mar, 18:00–23:00",
    formattedStartDate: "Thu 12 Mar, 18:00",
    timeSinceLabel: "3 h",
    slimHost: hosts[0],
    slimCohosts: hosts.slice(1),
    departmentName: hosts[0]?.name,
    hostCount,
    cohostCount: hostCount - 1,
    hasCohosts: hostCount > 1,
    avatarGroup: avatars.slice(0, 3),
    cohostAvatarGroup: avatars.slice(1, 4),
    hasExpired: false,
    hasExtraInfo: false,
    isSaved: false,
    // Goes through the observable and not through "this", so it also works when it is passed on as
    // a bare function.
    toggleSaveActivity() {
      activity.isSaved = !activity.isSaved
    },
    share() {},
    ...fields,
  })
  return activity as unknown as Activity
}
