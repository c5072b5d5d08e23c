import "./I18nSetup"
import { translations, type Language, type PluralEntry, type Table } from "./translations"
import type { TxKeyPath } from "./TxKeyPath"

/** The values of a text's placeholders by name; `count` also picks the form of a plural entry. */
export type TxOptions = Record<string, string | number>

type Found = string | Table | undefined

const isPlural = (found: Found): found is PluralEntry => typeof found === "object" && "other" in found

const findEntry = (language: Language | undefined, key: string) => {
  let found: Found = language && translations.tables[language]
  for (const name of key.split(".")) found = typeof found === "object" ? found[name] : undefined
  return typeof found === "string" || isPlural(found) ? found : undefined
}

const pickForm = ({ zero, one, other }: PluralEntry, count: string | number | undefined) => {
  if (Number(count) === 0) return zero ?? other
  return Number(count) === 1 ? one : other
}

/** A key without a text yields the key itself, a placeholder without a value nothing. */
export const translate = (key: TxKeyPath, options: TxOptions = {}): string => {
  const entry = findEntry(translations.locale, key) ?? findEntry(translations.fallback, key) ?? key
  const text = typeof entry === "string" ? entry : pickForm(entry, options.count)
  return text.replace(/%\{(\w+)\}/g, (_, name: string) => String(options[name] ?? ""))
}
