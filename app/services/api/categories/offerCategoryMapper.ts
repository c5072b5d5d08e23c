export type OfferCategoryDto = { offerCategoryKey: string; emoji: string; name: string }

export const offerCategoryMapper = ({ offerCategoryKey, emoji, name }: OfferCategoryDto) => ({
  key: offerCategoryKey,
  emoji,
  name,
})
