export type PerkCategoryDto = { name: string; perks: { perkKey: string; emoji: string; name: string }[] }

export const perkCategoryMapper = (category: PerkCategoryDto) =>
  category.perks.map(({ perkKey, emoji, name }) => ({ key: perkKey, category: category.name, emoji, name }))
