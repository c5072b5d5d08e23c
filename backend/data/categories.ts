/*
 * Keeps the names of perks and offer categories in two languages and hands them out in one,
 * together with the subject areas, which another module translates. The builder settles on one
 * position in the name pairs and uses it throughout its own tables. Keys don't depend on the
 * language, so the career filter can collect its perk keys from the English lists.
 */
import type { Language, Text } from "./Language"
import { subjectAreaCategories } from "./subjectAreas"

type Entry = [key: string, emoji: string, name: Text]

/**
 * Companies refer to perks by these keys, and the open career filter gathers them all. A new perk
 * therefore also raises the number of keys that a filter needs to count as fully ticked.
 */
const perkCategories: { name: Text; perks: Entry[] }[] = [
  {
    name: ["Money", "Pengar"],
    perks: [
      ["bonus", "💰", ["Bonus", "Bonus"]],
      ["pension", "🏦", ["Extra pension", "Extra pension"]],
      ["shares", "📈", ["Share programme", "Aktieprogram"]],
    ],
  },
  {
    name: ["Health", "Hälsa"],
    perks: [
      ["wellness", "🧘", ["Wellness allowance", "Friskvårdsbidrag"]],
      ["gym", "🏋️", ["Gym at work", "Gym på jobbet"]],
      ["health-insurance", "🩺", ["Health insurance", "Sjukvårdsförsäkring"]],
    ],
  },
  {
    name: ["Flexibility", "Flexibilitet"],
    perks: [
      ["flexible-hours", "⏰", ["Flexible hours", "Flexibla arbetstider"]],
      ["remote-work", "🏡", ["Work from home", "Jobba hemifrån"]],
      ["extra-holiday", "🏝️", ["Extra holiday", "Extra semester"]],
    ],
  },
  {
    name: ["Everyday life", "Vardag"],
    perks: [
      ["lunch", "🥗", ["Free lunch", "Gratis lunch"]],
      ["dog-friendly", "🐶", ["Dogs welcome", "Hundar välkomna"]],
      ["fika", "☕", ["Friday fika", "Fredagsfika"]],
      ["mentor", "🧭", ["Your own mentor", "Egen mentor"]],
    ],
  },
]

const offerCategories: Entry[] = [
  ["food", "🍔", ["Food and drink", "Mat och dryck"]],
  ["travel", "🚆", ["Travel", "Resor"]],
  ["fashion", "👟", ["Fashion", "Mode"]],
  ["tech", "💻", ["Technology", "Teknik"]],
  ["training", "🏃", ["Training and health", "Träning och hälsa"]],
  ["culture", "🎭", ["Culture and fun", "Kultur och nöje"]],
  ["home", "🪴", ["Home", "Hem"]],
]

/** The lists that the app loads once, in the language of its user. */
export const categories = (language: Language) => {
  // Names are pairs, English first and Swedish second. A language other than "sv" falls back to
  // English.
  const index = language === "sv" ? 1 : 0
  return {
    perkCategories: perkCategories.map(({ name, perks }) => ({
      name: name[index],
      perks: perks.map(([perkKey, emoji, perkName]) => ({ perkKey, emoji, name: perkName[index] })),
    })),
    subjectAreaCategories: subjectAreaCategories(language),
    offerCategories: offerCategories.map(([offerCategoryKey, emoji, name]) => ({
      offerCategoryKey,
      emoji,
      name: name[index],
    })),
  }
}
