import { en } from "../../app/i18n/en"
import { sv } from "../../app/i18n/sv"
import type { Language, Table } from "../../app/i18n/translations"

const textsOf = (table: Table, path = ""): [key: string, text: string][] =>
  Object.entries(table).flatMap(([name, entry]): [string, string][] =>
    typeof entry === "string" ? [[path + name, entry]] : textsOf(entry, `${path}${name}.`),
  )

const escape = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, "\\$&").replace(/\s+/g, "\\s+")

/**
 * The app's words for an English text of its own, so that a journey runs in each language. Several texts may share
 * the English words: any of their translations will do. What isn't the app's text stays as it is.
 */
export const wordsIn = (language: Language) => {
  if (language === "en") return (english: string) => english
  const english = textsOf(en)
  const swedish = new Map(textsOf(sv))
  return (text: string) => {
    const translations = english
      .filter(([, candidate]) => candidate === text)
      .map(([key]) => swedish.get(key) ?? swedish.get(key.replace(/\.(zero|one|other)$/, "")) ?? text)
    return translations.length ? new RegExp(`^(${[...new Set(translations.map(escape))].join("|")})$`) : text
  }
}
