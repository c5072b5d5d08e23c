/*
 * Maps an employment type to the translation key and the two theme colours of its badge. The
 * lookup reads from a constant table, so repeated calls for one type return the same object, which
 * callers must not change.
 */
import type { TxKeyPath } from "@/i18n/I18nIndex"
import type { EmploymentType } from "@/services/api/career-filter/employmentTypes"
import type { ReColor } from "@/theme/ThemeIndex"

type EmploymentTypeSpecs = { labelTx: TxKeyPath; labelColor: ReColor; backgroundColor: ReColor }

/**
 * The Record type makes the compiler demand an entry for each member of EmploymentType, so a new
 * type can't go without its label and colours. The key summer_job uses the text and colours named
 * "seasonal".
 */
const specs: Record<EmploymentType, EmploymentTypeSpecs> = {
  fulltime: {
    labelTx: "career.employment-types.fulltime",
    labelColor: "employmentTypeFulltimeLabel",
    backgroundColor: "employmentTypeFulltimeBackground",
  },
  internship: {
    labelTx: "career.employment-types.internship",
    labelColor: "employmentTypeInternshipLabel",
    backgroundColor: "employmentTypeInternshipBackground",
  },
  parttime: {
    labelTx: "career.employment-types.parttime",
    labelColor: "employmentTypeParttimeLabel",
    backgroundColor: "employmentTypeParttimeBackground",
  },
  summer_job: {
    labelTx: "career.employment-types.seasonal",
    labelColor: "employmentTypeSeasonalLabel",
    backgroundColor: "employmentTypeSeasonalBackground",
  },
  thesis: {
    labelTx: "career.employment-types.thesis",
    labelColor: "employmentTypeThesisLabel",
    backgroundColor: "employmentTypeThesisBackground",
  },
  apprenticeship: {
    labelTx: "career.employment-types.apprenticeship",
    labelColor: "employmentTypeApprenticeshipLabel",
    backgroundColor: "employmentTypeApprenticeshipBackground",
  },
}

/** How a badge shows a type of employment. */
export const getEmploymentTypeSpecs = (employmentType: EmploymentType) => specs[employmentType]
