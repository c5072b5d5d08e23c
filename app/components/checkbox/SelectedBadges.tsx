/*
 * Shows up to five ticked boxes as badges and the number of the others as text. Deleting a badge
 * writes false into the form.
 */
import { useFormContext } from "react-hook-form"
import { Badge } from "@/components/badge/Badge"
import { BADGE_HEIGHT } from "@/components/badge/useBadgeDimensions"
import { useGroupValidation } from "@/components/form/useGroupValidation"
import { Text } from "@/components/text/Text"

const SHOWN_COUNT = 5

export type SelectedBox = { key: string; label: string }

/** The first few of the boxes that are ticked on another screen. Each can be unticked here. */
export const SelectedBadges = ({ name, selected }: { name: string; selected: readonly SelectedBox[] }) => {
  const { setValue } = useFormContext()
  const validate = useGroupValidation(name)
  // Eight boxes leave "+3". With five or fewer this is 0 or below, and no text appears.
  const hiddenCount = selected.length - SHOWN_COUNT

  const untick = (key: string) => {
    setValue(`${name}.${key}`, false, { shouldDirty: true })
    // Comes after the write, so that the box is already unticked by then.
    validate()
  }
  return (
    <>
      {selected.slice(0, SHOWN_COUNT).map(({ key, label }) => (
        <Badge key={key} variant="tertiary" label={label} onDelete={() => untick(key)} />
      ))}
      {hiddenCount > 0 && (
        <Text text={`+${hiddenCount}`} variant="bodySm" color="textSecondary" lineHeight={BADGE_HEIGHT} />
      )}
    </>
  )
}
