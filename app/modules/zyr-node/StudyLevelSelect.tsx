/*
 * Offers the study levels to the form around it as the field `studyLevel`, each with its label
 * from `getStudyLevelLabel`.
 */
import { FormSelect } from "@/components/ComponentsIndex"
import type { FormSelectProps } from "@/components/select/FormSelect"
import { STUDY_LEVELS } from "@/models/ModelsIndex"
import { getStudyLevelLabel } from "@/models/zyr-node/getStudyLevelLabel"
import type { StudyLevel } from "@/models/zyr-node/StudyLevelModel"

/**
 * The props are spread last, so a caller can replace any default, the field's name included.
 */
export const StudyLevelSelect = (props: Partial<FormSelectProps<StudyLevel>>) => (
  <FormSelect
    name="studyLevel"
    labelTx="picker-label.study-level"
    data={STUDY_LEVELS}
    optionExtractor={(level) => ({ label: getStudyLevelLabel(level), resolver: level })}
    itemProps={{ labelProps: { fontSize: 16 } }}
    {...props}
  />
)
