/*
 * Shows a list of labels as badges that wrap over rows, folded to the height of two. The caller
 * supplies the title, the colour variant and what happens when the rest is asked for.
 */
import { Badge, DetailGroup, Expandable } from "@/components/ComponentsIndex"
import type { BadgeProps } from "@/components/badge/Badge"
import { BADGE_HEIGHT } from "@/components/badge/useBadgeDimensions"
import { useTextScale } from "@/components/input/useTextScale"
import type { TxKeyPath } from "@/i18n/I18nIndex"
import { spacing } from "@/theme/ThemeIndex"

type FoldedBadgesProps = Pick<BadgeProps, "variant"> & {
  titleTx: TxKeyPath
  /**
   * Badges are keyed by their place in the list, so two equal labels do no harm.
   */
  labels: readonly string[]
  onViewAll: () => void
}

/** A section with two rows of badges, and a link to the rest. */
export const FoldedBadges = ({ titleTx, labels, variant, onViewAll }: FoldedBadgesProps) => {
  // Two rows and the one gap between them. If a badge were 24 high and the gap 8, that is 56 at a
  // text scale of 1, and 80 at 1.5, as the gap doesn't grow with the text. The gap must stay equal
  // to the one set on the row below.
  const peekHeight = 2 * BADGE_HEIGHT * useTextScale() + spacing.relatedContentMargin
  return (
    <DetailGroup titleTx={titleTx} paddingTop="containerPaddingSm">
      <Expandable.ViewAll
        peekHeight={peekHeight}
        flexDirection="row"
        flexWrap="wrap"
        gap="relatedContentMargin"
        onViewAll={onViewAll}
      >
        {labels.map((label, index) => (
          <Badge key={index} variant={variant} label={label} />
        ))}
      </Expandable.ViewAll>
    </DetailGroup>
  )
}
