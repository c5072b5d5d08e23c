/*
 * Builds an offer for the gallery's cards out of plain observable values, with the owner's name
 * doubling as the owner's key. The cover is the picture after the logo and wraps around, so index
 * 4 gets the first picture as its cover.
 */
import { observable } from "mobx"
import type { Offer } from "@/models/ModelsIndex"
import { sampleImages } from "./images"

/** As much of an offer as its cards read. */
export const sampleOffer = (
  title: string,
  ownerName: string,
  index: number,
  changes: Partial<Offer> = {},
) => {
  const offer = observable({
    key: title,
    title,
    ownerKey: ownerName,
    ownerName,
    owner: { type: "company" },
    ownerAvatar: { logo: sampleImages[index], avatarFallback: { text: ownerName, watermark: 0 } },
    category: { labelWithEmoji: "🥐 Food and drink" },
    coverImage: sampleImages[(index + 1) % sampleImages.length],
    timeSincePublished: "2 d",
    isSaved: false,
    // Writes to the observable at once and waits for no request, so the card changes right away.
    toggleSaved: async () => {
      offer.isSaved = !offer.isSaved
    },
    record: async () => {},
    ...changes,
  }) as unknown as Offer
  return offer
}
