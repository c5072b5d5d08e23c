/*
 * Shows a category as a badge whose delete action unticks it in the surrounding form.
 */
import { useFormContext, useFormState } from "react-hook-form"
import { observer } from "mobx-react-lite"
import { Badge } from "@/components/ComponentsIndex"
import type { OfferCategory } from "@/models/offer/OfferCategoryModel"
import type { OffersFilterForm } from "@/models/offer/OffersFilterModel"

export const OfferCategoryFilterBadge = observer(({ category }: { category: OfferCategory }) => {
  const { setValue } = useFormContext<OffersFilterForm>()
  // Until the first submit, removing a badge leaves validation alone. After it, a removal
  // validates the field at once.
  const { isSubmitted } = useFormState()
  return (
    <Badge
      variant="tertiary"
      label={category.labelWithEmoji}
      onDelete={() => setValue(`offerCategoryKeys.${category.key}`, false, { shouldValidate: isSubmitted })}
    />
  )
})
