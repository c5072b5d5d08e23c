/*
 * Shows the location types as radio options of the form field locationType. Labels are translated
 * by value, and usePositionedOption adds the handling of each option; local alone asks for a
 * position and has a helper text.
 */
import { observer } from "mobx-react-lite"
import { FormRadioGroup } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import { OFFER_LOCATION_TYPES } from "@/services/api/offer/offerLocationTypes"
import { usePositionedOption } from "./usePositionedOption"

/**
 * Looked up by value below, so each location type needs an entry.
 */
const targets = { all: "offr_lctn_t_all", local: "offr_lctn_t_loc", online: "offr_lctn_t_onl" }

export const LocationTypesSection = observer(() => {
  const getHandling = usePositionedOption("location-type")
  return (
    <FormRadioGroup
      name="locationType"
      titleTx="offers.filter.location-type.section-title"
      options={OFFER_LOCATION_TYPES.map((value) => ({
        value,
        label: translate(`offers.filter.location-type.option.${value}`),
        helperText:
          value === "local" ? translate("offers.filter.location-type.option.local:helper-text") : undefined,
        ...getHandling({ target: targets[value], needsPosition: value === "local" }),
      }))}
    />
  )
})
