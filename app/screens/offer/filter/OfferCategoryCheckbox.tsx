/*
 * Ties one category to the checkbox group offerCategoryKeys, with the category's key as the
 * option.
 */
import { observer } from "mobx-react-lite"
import { GroupCheckbox } from "@/components/checkbox/GroupCheckbox"
import type { OfferCategory } from "@/models/offer/OfferCategoryModel"

export const OfferCategoryCheckbox = observer(({ category }: { category: OfferCategory }) => (
  <GroupCheckbox group="offerCategoryKeys" optionKey={category.key} label={category.labelWithEmoji} />
))
