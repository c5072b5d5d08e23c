/*
 * Draws a checkbox bound to the form, and beside it the price increase while it is ticked. The
 * checkbox and the watcher share one name, which is how a tick brings up the price.
 */
import type { Instance } from "mobx-state-tree"
import { useWatch } from "react-hook-form"
import { Box } from "@/components/box/Box"
import { FormCheckbox } from "@/components/checkbox/FormCheckbox"
import type { RICheckboxModel } from "@/models/ticket/RICheckboxModel"
import type { RequestedInfoFieldProps } from "./RequestedInfoFieldProps"
import { PriceIncrement } from "./PriceIncrement"

type RequestedInfoCheckboxProps = RequestedInfoFieldProps & { checkbox: Instance<typeof RICheckboxModel> }

export const RequestedInfoCheckbox = ({ checkbox, fieldId, label, ...rest }: RequestedInfoCheckboxProps) => {
  const name = `${fieldId}.isChecked`
  // This may be undefined before the form has a value, hence the strict comparison with true
  // below.
  const isChecked: unknown = useWatch({ name })
  return (
    <Box flexDirection="row" alignItems="center" gap="relatedContentMargin">
      <FormCheckbox name={name} defaultValue={false} label={label} flex={1} {...rest} />
      {checkbox.hasPriceIncrement && isChecked === true && (
        <PriceIncrement label={checkbox.priceIncrementLabel} />
      )}
    </Box>
  )
}
