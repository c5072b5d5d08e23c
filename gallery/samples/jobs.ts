/*
 * Builds a job for the gallery's cards out of plain observable values. The number of places picks
 * the logo and the cover after it, so up to three places find both among the five pictures. An
 * address is its own key and should occur once.
 */
import { observable } from "mobx"
import type { Job } from "@/models/ModelsIndex"
import { sampleImages } from "./images"

/** As much of a job as its cards read. */
export const sampleJob = (title: string, places: string[], fields: object = {}) => {
  const job = observable({
    key: title,
    title,
    companyKey: "bank",
    companyName: "Kvarnby Banken",
    companyLogo: sampleImages[places.length],
    coverImage: sampleImages[places.length + 1],
    employmentType: "fulltime",
    locationList: places.map((address) => ({ key: address, address })),
    hasLocations: places.length > 0,
    showWorkModelBadge: false,
    workModelLabel: "Hybrid",
    timeSincePublished: "3h",
    saved: false,
    // Changes the observable itself, so a card that observes the job draws again.
    toggleSaved() {
      job.saved = !job.saved
    },
    recordInteraction: async () => {},
    record: async () => {},
    share: async () => {},
    ...fields,
  })
  return job as unknown as Job
}
