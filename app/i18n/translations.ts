/**
 * Holds the one shared object that translate reads on every call, so a change of language or
 * tables takes effect from the next call, and the types that give the tables their shape. A table
 * nests to any depth, with texts at its ends.
 */
export type Language = "en" | "sv"

/**
 * `other` is required because its presence is what tells a plural entry from an ordinary group, so
 * no ordinary group may have a member of that name. It also stands in when zero is absent.
 */
export type PluralEntry = { zero?: string; one: string; other: string }

export type Table = { [name: string]: string | Table }

/**
 * A language may be without a table, and the fallback may be unset; a lookup there finds nothing
 * and translate goes on to the next choice, in the end the key itself.
 */
type Translations = { tables: Partial<Record<Language, Table>>; locale: Language; fallback?: Language }

/**
 * Starts with no tables and no fallback, so until they are filled in translate gives back the
 * keys.
 */
export const translations: Translations = { tables: {}, locale: "en" }
