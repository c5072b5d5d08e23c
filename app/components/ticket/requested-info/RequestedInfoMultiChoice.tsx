/*
 * Draws a select whose chosen option is kept whole in the form, with that option's price increase
 * beside it. The options are plain snapshots of the store's models, and the price beside the
 * select is worked out from the chosen copy, not from the store.
 */
import { getSnapshot, type Instance } from "mobx-state-tree"
import { useWatch } from "react-hook-form"
import { Box } from "@/components/box/Box"
import { FormSelect } from "@/components/select/FormSelect"
import { getPriceIncrementLabel } from "@/models/ticket/getPriceIncrementLabel"
import type { RIMultiChoiceModel } from "@/models/ticket/RIMultiChoiceModel"
import type { RequestedInfoOption } from "@/models/cart/RequestedInfoForm"
import { PriceIncrement } from "./PriceIncrement"
import type { RequestedInfoFieldProps } from "./RequestedInfoFieldProps"

/**
 * An option may lack a currency, which is passed on as null.
 */
const labelOf = ({ priceIncrement, currency }: RequestedInfoOption) =>
  getPriceIncrementLabel(priceIncrement, currency ?? null)

/**
 * An increase of 0 gets no label on the right.
 */
const extractOption = (option: RequestedInfoOption) => ({
  label: option.label,
  resolver: option.id,
  rightLabel: option.priceIncrement ? labelOf(option) : undefined,
})

/**
 * Stands outside the component so that it remains the same object between renders.
 */
const itemProps = { rightLabelProps: { color: "requestedInfoPriceIncrementLabel" } } as const

type RequestedInfoMultiChoiceProps = RequestedInfoFieldProps & {
  multiChoice: Instance<typeof RIMultiChoiceModel>
}

export const RequestedInfoMultiChoice = (props: RequestedInfoMultiChoiceProps) => {
  const { multiChoice, fieldId, ...rest } = props
  const name = `${fieldId}.selectedOption`
  // The form's value is untyped here: the cast relies on the select storing one of the options it
  // is given below.
  const selectedOption = useWatch({ name }) as RequestedInfoOption | null | undefined
  return (
    <Box flexDirection="row" alignItems="center" gap="relatedContentMargin">
      <FormSelect
        name={name}
        // Copies: a refresh of the activity may give the store's options other contents.
        data={multiChoice.optionsByIndex.map((option) => getSnapshot(option))}
        optionExtractor={extractOption}
        headerText={multiChoice.question}
        itemProps={itemProps}
        flex={1}
        {...rest}
      />
      {multiChoice.hasPriceIncrement && selectedOption && <PriceIncrement label={labelOf(selectedOption)} />}
    </Box>
  )
}
