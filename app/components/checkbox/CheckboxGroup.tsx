/*
 * Lays out the checkboxes of one form field below a box that sets them all. Each box is a form
 * field of its own under the group's name, while validation runs for the group as a whole after
 * every change, whether one box or all of them changed.
 */
import { useFormContext } from "react-hook-form"
import { Box } from "@/components/box/Box"
import { DetailGroup, type DetailGroupProps } from "@/components/detail-group/DetailGroup"
import { HelperText, type HelperTextContent } from "@/components/input/HelperText"
import { useTextScale } from "@/components/input/useTextScale"
import { FormCheckbox, type FormCheckboxProps } from "./FormCheckbox"
import { LabeledCheckbox } from "./LabeledCheckbox"
import { useSelectAll } from "./useSelectAll"

export type CheckboxGroupProps = Omit<DetailGroupProps, "children"> &
  Omit<HelperTextContent, "error"> & {
    name: string
    /**
     * Names here are relative to the group: "monday" in the group "days" becomes the form field
     * "days.monday".
     */
    fields: readonly (FormCheckboxProps & { ref?: never })[]
  }

/** The boxes of one form field in two columns, or in one where texts are large, below one that checks them all. */
export const CheckboxGroup = (props: CheckboxGroupProps) => {
  const { name, fields, helperText, helperTx, helperTxOptions, ...rest } = props
  // A scale of exactly 1.3 still gives two columns.
  const hasLargeText = useTextScale() > 1.3
  const { trigger } = useFormContext()
  const [allSelected, selectAll] = useSelectAll(
    name,
    fields.map((field) => field.name),
  )

  return (
    <DetailGroup paddingTop="containerPaddingSm" {...rest}>
      <LabeledCheckbox
        labelTx="checkbox.select-all"
        value={allSelected}
        onValueChange={(value) => {
          // The values must be written before the validation runs, or it would judge the old ones.
          selectAll(value)
          void trigger(name)
        }}
      />
      <Box flexDirection="row" flexWrap="wrap">
        {fields.map(({ onValueChange, ...field }) => (
          <Box key={field.name} width={hasLargeText ? "100%" : "50%"}>
            <FormCheckbox
              {...field}
              name={`${name}.${field.name}`}
              onValueChange={(value) => {
                // FormCheckbox has already stored the new value when it calls this, so the
                // validation sees it.
                onValueChange?.(value)
                void trigger(name)
              }}
            />
          </Box>
        ))}
      </Box>
      <HelperText
        fieldName={name}
        {...{ helperText, helperTx, helperTxOptions }}
        marginTop="relatedContentMarginSm"
      />
    </DetailGroup>
  )
}
