import { listMapper } from "../listMapper"
import { requiredText } from "../requiredText"

export type PerkCategoryDto = { name: string; perks: { perkKey: string; emoji: string; name: string }[] }

export const perkCategoryMapper = (category: PerkCategoryDto) =>
  listMapper(
    ({ perkKey, emoji, name }) => ({
      key: requiredText(perkKey),
      category: requiredText(category.name),
      emoji: requiredText(emoji),
      name: requiredText(name),
    }),
    category.perks,
  )
