/*
 * Shows the current selection of a checkbox group as one of three things: a text for none, a
 * single badge for all, or badges for some. The body and the "view all" element call the same
 * onViewAll, so a press on either leads on. The helper text below is tied to the group by its
 * name.
 */
import { Badge } from "@/components/badge/Badge"
import { BODY_HIT_SLOP } from "@/components/detail-group/bodyHitSlop"
import { DetailGroup } from "@/components/detail-group/DetailGroup"
import { HelperText } from "@/components/input/HelperText"
import { PressableArea } from "@/components/pressable/PressableArea"
import { Text } from "@/components/text/Text"
import type { TxKeyPath } from "@/i18n/I18nIndex"
import { type SelectedBox, SelectedBadges } from "./SelectedBadges"

type SelectionSectionProps = {
  /** The group of checkboxes in the form around it. */
  name: string
  titleTx: TxKeyPath
  emptyTx: TxKeyPath
  /**
   * Finished text, unlike the two translation keys above.
   */
  allSelectedLabel: string
  selected: readonly SelectedBox[]
  /** How many there are to select. */
  count: number
  onViewAll: () => void
}

/** Sums up which boxes of another screen are ticked, and leads there. */
export const SelectionSection = (props: SelectionSectionProps) => {
  const { name, titleTx, emptyTx, allSelectedLabel, selected, count, onViewAll } = props

  const drawSelection = () => {
    // Tested before the count, so a group with nothing to select shows the empty text and not the
    // badge for all.
    if (selected.length === 0) return <Text tx={emptyTx} textAlign="center" flex={1} />
    // With a count of 12, 12 ticked boxes give one badge, and 11 go on to the single badges.
    if (selected.length >= count) return <Badge variant="tertiary" label={allSelectedLabel} />
    return <SelectedBadges {...{ name, selected }} />
  }
  return (
    <DetailGroup titleTx={titleTx} RightElement={<DetailGroup.ViewAll onPress={onViewAll} />}>
      <PressableArea
        flexDirection="row"
        flexWrap="wrap"
        gap="relatedContentMargin"
        marginTop="containerPaddingMd"
        hitSlop={BODY_HIT_SLOP}
        onPress={onViewAll}
      >
        {drawSelection()}
      </PressableArea>
      <HelperText fieldName={name} marginTop="relatedContentMargin" />
    </DetailGroup>
  )
}
