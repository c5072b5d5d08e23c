import { observer } from "mobx-react-lite"
import { FormCheckbox } from "@/components/ComponentsIndex"
import { useGroupValidation } from "@/components/form/useGroupValidation"
import type { OfferCategory } from "@/models/offer/OfferCategoryModel"

export const OfferCategoryCheckbox = observer(({ category }: { category: OfferCategory }) => (
  <FormCheckbox
    name={`offerCategoryKeys.${category.key}`}
    label={category.labelWithEmoji}
    marginVertical="relatedContentMarginSm"
    hitSlop={14}
    onValueChange={useGroupValidation("offerCategoryKeys")}
  />
))
