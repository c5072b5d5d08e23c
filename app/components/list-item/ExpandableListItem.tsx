/*
 * Joins a list row to an area that folds out beneath it. The surrounding area and the chevron's
 * button call the same toggle, and its state tells `Expandable` whether to open. The shared
 * `progress` value goes to both `Expandable` and the chevron, which keeps the two in step.
 */
import type { ReactNode } from "react"
import { useSharedValue } from "react-native-reanimated"
import { PressableArea } from "@/components/pressable/PressableArea"
import { FoldChevron } from "@/components/accordion/FoldChevron"
import { touchMargin } from "@/components/button/touchMargin"
import { Expandable } from "@/components/expandable/Expandable"
import { Pressable } from "@/components/pressable/Pressable"
import { useToggle } from "@/hooks/useToggle"
import { translate } from "@/i18n/I18nIndex"
import { spacing } from "@/theme/ThemeIndex"
import { ICON_SIZE, ListItem, type ListItemProps } from "./ListItem"

/**
 * The width of the row's icon and the gap after it, so that indented children start where the
 * title does.
 */
const TITLE_INDENT = ICON_SIZE + spacing.relatedContentMarginLg

/**
 * `RightItem` is left out because the chevron takes that slot.
 */
export type ExpandableListItemProps = Omit<ListItemProps, "RightItem"> & {
  alignChildrenWithTitles?: boolean
  children?: ReactNode
}

/** A row that folds out what belongs to it. */
export const ExpandableListItem = ({
  alignChildrenWithTitles = false,
  children,
  ...row
}: ExpandableListItemProps) => {
  const [isOpen, toggle] = useToggle()
  const progress = useSharedValue(0)
  // Only read here, not taken out of `row`: the same title also names the chevron's button, where
  // a translation key goes before a plain title.
  const { title, titleTx, titleTxOptions } = row

  return (
    <PressableArea hitSlop={8} onPress={toggle}>
      <ListItem
        {...row}
        RightItem={
          <Pressable
            aria-label={titleTx ? translate(titleTx, titleTxOptions) : title}
            aria-expanded={isOpen}
            hitSlop={touchMargin(ICON_SIZE)}
            onPress={toggle}
          >
            <FoldChevron progress={progress} />
          </Pressable>
        }
      />
      <Expandable
        expand={isOpen}
        progress={progress}
        width="100%"
        style={alignChildrenWithTitles && { paddingLeft: TITLE_INDENT }}
      >
        {children}
      </Expandable>
    </PressableArea>
  )
}
