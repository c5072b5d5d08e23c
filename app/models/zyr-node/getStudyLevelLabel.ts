/*
 * Translates a study level by way of a table, since the translation key of associate_degree is
 * spelled with a hyphen.
 */
import { translate } from "@/i18n/I18nIndex"

import type { StudyLevel } from "./StudyLevelModel"

const names = {
  associate_degree: "associate-degree",
  bachelor: "bachelor",
  master: "master",
  phd: "phd",
} as const

export const getStudyLevelLabel = (level: StudyLevel) => translate(`study-level.${names[level]}`)
