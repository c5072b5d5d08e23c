/*
 * Places the header's actions in a row at its end. While they load, a single placeholder button
 * stands there; afterwards getQuickActions picks the entries and each gets a slot. One fold
 * progress, shared by the slots and FoldedMenuButton, keeps them in step: the slots hide when it
 * reaches 1, which is also the value that button waits for.
 */
import { Box, type BoxProps } from "@/components/box/Box"
import { ACTION_BUTTON_DIAMETER, ActionButton } from "@/components/button/ActionButton"
import { translate } from "@/i18n/I18nIndex"
import type { ActionItem, ActionsConfiguration } from "./ActionItem"
import { FoldedMenuButton } from "./FoldedMenuButton"
import { getQuickActions, MAX_NUMBER_OF_QUICK_ACTION_ITEMS } from "./getQuickActions"
import { MenuButton } from "./MenuButton"
import { QuickActionSlot } from "./QuickActionSlot"
import { useFoldProgress } from "./useFoldProgress"

export type CoverImageHeaderActionsProps = Omit<BoxProps, "children"> & {
  actions: ActionsConfiguration
  loading?: boolean
  /** Shows the menu button alone. */
  disableQuickActions?: boolean
}

/**
 * Text and menu-only fields are taken out here so that they don't reach ActionButton. A
 * translation key wins over plain text for the label, and whatever else the item sets replaces the
 * defaults, as it is spread last.
 */
const QuickActionButton = ({ tx, txOptions, text, excludeFromQuickActions, ...rest }: ActionItem) => {
  const label = tx ? translate(tx, txOptions) : text
  return (
    <ActionButton
      hitSlop={6}
      aria-selected={rest.toggled}
      {...(label && { "aria-label": label })}
      {...rest}
    />
  )
}

/** A screen's actions at the end of its header. They fold into one menu button when the cover collapses. */
export const CoverImageHeaderActions = ({
  actions,
  loading = false,
  disableQuickActions,
  ...rest
}: CoverImageHeaderActionsProps) => {
  // Loading counts as folded, so the buttons slide out from the row's end once the actions are
  // there.
  const foldProgress = useFoldProgress(loading)
  const count = actions.items.length
  // With five items, none of them kept to the menu, this is 2: the two buttons and the menu button
  // then travel 2, 1 and 0 places.
  const lastIndex = Math.min(count, MAX_NUMBER_OF_QUICK_ACTION_ITEMS) - 1
  const isFoldable = count > 1

  // An empty list leaves the box empty after loading. A single item gets no folded menu button.
  return (
    <Box
      position="absolute"
      right={0}
      flexDirection="row"
      justifyContent="flex-end"
      minHeight={ACTION_BUTTON_DIAMETER}
      pointerEvents="box-none"
      {...rest}
    >
      {loading ? (
        <ActionButton icon="ellipsis-vertical" hitSlop={6} loading />
      ) : (
        <>
          {getQuickActions(actions.items, disableQuickActions).map((item, index) => (
            <QuickActionSlot
              key={index}
              foldProgress={foldProgress}
              travelIndex={lastIndex - index}
              isFoldable={isFoldable}
            >
              {item === "menu" ? <MenuButton {...actions} /> : <QuickActionButton {...item} />}
            </QuickActionSlot>
          ))}
          {isFoldable && <FoldedMenuButton actions={actions} foldProgress={foldProgress} />}
        </>
      )}
    </Box>
  )
}
