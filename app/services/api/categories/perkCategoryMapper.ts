/*
 * Turns a perk category into a plain list of its perks, each marked with the category's name.
 */
import { listMapper } from "../listMapper"
import { requiredText } from "../requiredText"

export type PerkCategoryDto = { name: string; perks: { perkKey: string; emoji: string; name: string }[] }

/**
 * The category's name is checked with each perk, so for an empty category it isn't checked at all.
 */
export const perkCategoryMapper = (category: PerkCategoryDto) =>
  listMapper(
    ({ perkKey, emoji, name }) => ({
      key: requiredText(perkKey, "perkKey"),
      category: requiredText(category.name, "name"),
      emoji: requiredText(emoji, "emoji"),
      name: requiredText(name, "name"),
    }),
    category.perks,
  )
