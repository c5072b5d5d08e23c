/*
 * Maps an offer category; key, emoji and name all pass through requiredText.
 */
import { requiredText } from "../requiredText"

export type OfferCategoryDto = { offerCategoryKey: string; emoji: string; name: string }

export const offerCategoryMapper = ({ offerCategoryKey, emoji, name }: OfferCategoryDto) => ({
  key: requiredText(offerCategoryKey, "offerCategoryKey"),
  emoji: requiredText(emoji, "emoji"),
  name: requiredText(name, "name"),
})
