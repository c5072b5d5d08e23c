import { observer } from "mobx-react-lite"
import { FormSelect } from "@/components/ComponentsIndex"
import type { FormSelectProps } from "@/components/select/FormSelect"
import { useStores } from "@/models/root-store/RootStoreIndex"

const countTo = (last: number) => Array.from({ length: last }, (_, index) => index + 1)

const segmentations = {
  semester: { data: countTo(12), headerTx: "picker-header-text.semester", labelTx: "picker-label.semester" },
  year: { data: countTo(6), headerTx: "picker-header-text.study-year", labelTx: "picker-label.study-year" },
} as const

type SemesterPickerProps = Partial<FormSelectProps<number>> & {
  /** How study time is counted; by default as at the signed-in student's place. */
  segmentationType?: keyof typeof segmentations
  /** Together with the selected semester, in place of the form's field. */
  onSemesterChange?: (semester: number | null) => void
  selectedSemester?: number
}

/** Gives the number chosen, be it a semester or a study year. */
export const SemesterPicker = observer((props: SemesterPickerProps) => {
  const { segmentationType, onSemesterChange, selectedSemester, ...rest } = props
  const { accountService } = useStores()
  const type = segmentationType ?? accountService.account?.studentAppWorkspace?.segmentationType ?? "semester"
  const isOwnField = !onSemesterChange || selectedSemester === undefined

  return (
    <FormSelect
      {...segmentations[type]}
      {...(isOwnField
        ? { name: "semester" }
        : {
            selectedValue: selectedSemester,
            onValueChange: (value: unknown) => onSemesterChange(value as number | null),
          })}
      optionExtractor={(semester) => ({ label: String(semester), resolver: semester })}
      itemProps={{ labelProps: { fontSize: 22, lineHeight: 28 } }}
      {...rest}
    />
  )
})
