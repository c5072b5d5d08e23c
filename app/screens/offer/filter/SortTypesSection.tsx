/*
 * Offers the sort types as radio buttons bound to the form's sortType. Each option gets its press
 * handling from usePositionedOption, and proximity alone is marked as needing the user's position.
 */
import { observer } from "mobx-react-lite"
import { FormRadioGroup } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import { OFFER_SORT_TYPES } from "@/models/offer/offerSortTypes"
import { usePositionedOption } from "./usePositionedOption"

/**
 * Keyed by sort type: a new entry in OFFER_SORT_TYPES needs one here too, or its presses are
 * recorded without a target.
 */
const targets = {
  "time-new": "offr_srt_new",
  "time-ending-soon": "offr_srt_end",
  proximity: "offr_srt_prox",
  "company-name-asc": "offr_srt_comp_asc",
  "company-name-desc": "offr_srt_comp_desc",
}

export const SortTypesSection = observer(() => {
  const getHandling = usePositionedOption("sort-type")
  return (
    <FormRadioGroup
      name="sortType"
      titleTx="offers.filter.sort-type.section-title"
      options={OFFER_SORT_TYPES.map((value) => ({
        value,
        label: translate(`offers.filter.sort-type.option.${value}`),
        ...getHandling({ target: targets[value], needsPosition: value === "proximity" }),
      }))}
    />
  )
})
