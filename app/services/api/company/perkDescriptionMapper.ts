/*
 * Maps a perk of a company: its key and description must be there, while `index` passes through.
 */
import { requiredText } from "../requiredText"

export type PerkDescriptionDto = { perkKey: string; description: string; index: number }

export const perkDescriptionMapper = ({ perkKey, description, index }: PerkDescriptionDto) => ({
  perk: requiredText(perkKey, "perkKey"),
  description: requiredText(description, "description"),
  index,
})
