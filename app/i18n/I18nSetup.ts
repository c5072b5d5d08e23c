/*
 * Runs on import, filling both language tables and making English the fallback.
 */
import { en } from "./en"
import { sv } from "./sv"
import { translations } from "./translations"

translations.tables = { en, sv }
translations.fallback = "en"
