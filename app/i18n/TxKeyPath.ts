import type { en } from "./en"
import type { PluralEntry } from "./translations"

type Paths<Group> = {
  [Name in keyof Group & (string | number)]: Group[Name] extends string | PluralEntry
    ? `${Name}`
    : `${Name}.${Paths<Group[Name]>}`
}[keyof Group & (string | number)]

/** The key of a text or of a plural entry: the names from the top of the table, joined by ".". */
export type TxKeyPath = Paths<typeof en>
