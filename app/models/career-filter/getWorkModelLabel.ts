/*
 * Builds the translation key from the value, so each model needs its own `work-model.` entry.
 */
import { translate } from "@/i18n/I18nIndex"
import type { WorkModel } from "@/services/api/career-filter/workModels"

export const getWorkModelLabel = (workModel: WorkModel): string => translate(`work-model.${workModel}`)
