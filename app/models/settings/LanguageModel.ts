/*
 * Lists the languages once, for the compiler and for the check at run time.
 */
import { types } from "mobx-state-tree"

export const LANGUAGES = ["en", "sv"] as const

export const LanguageModel = types.enumeration("Language", [...LANGUAGES])
