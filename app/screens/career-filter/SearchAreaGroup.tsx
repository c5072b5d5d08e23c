/*
 * Shows how many search areas the form holds, and leads to the map screen where they are drawn.
 * The count follows the form's "areas" value, which that screen edits under the same name, so no
 * result is passed back on navigation. Without maps the links to the map go away and only the
 * badge's delete button is left.
 */
import { useNavigation } from "@react-navigation/native"
import { useFormContext, useWatch } from "react-hook-form"
import { Badge, DetailGroup } from "@/components/ComponentsIndex"
import { BODY_HIT_SLOP } from "@/components/detail-group/bodyHitSlop"
import { PressableArea } from "@/components/pressable/PressableArea"
import type { CareerFilterForm } from "@/models/career-filter/filterFormToFormSnapshot"
import { hasMaps } from "@/platform/map/hasMaps"

export const SearchAreaGroup = () => {
  const navigation = useNavigation()
  const { setValue } = useFormContext<CareerFilterForm>()
  // Null means that no area is set. The delete button writes null rather than an empty array,
  // because an empty array is truthy and would keep both the group and its delete button in place.
  const areas = useWatch<CareerFilterForm, "areas">({ name: "areas" })
  const editAreas = () => navigation.navigate("areaSelect")
  // Areas that were drawn on another phone still count, and can be taken back.
  if (!hasMaps && !areas) return null

  return (
    <DetailGroup
      titleTx="career.filter.select-search-areas.header-text"
      RightElement={
        hasMaps && <DetailGroup.ViewAll tx="career.filter.edit-search-area" onPress={editAreas} />
      }
    >
      <PressableArea
        flexDirection="row"
        marginTop="containerPaddingMd"
        hitSlop={BODY_HIT_SLOP}
        onPress={hasMaps ? editAreas : undefined}
      >
        <Badge
          variant="tertiary"
          labelTx="career.filter.filter-summary.search-area-count:label"
          labelTxOptions={{ count: areas?.length ?? 0 }}
          onDelete={areas ? () => setValue("areas", null) : undefined}
        />
      </PressableArea>
    </DetailGroup>
  )
}
