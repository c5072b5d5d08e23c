/*
 * Draws one option as a radio row and reports a press to the function from context. The row keeps
 * no state: whether it is selected comes in as a prop, and decides its look as well as what a
 * press sends.
 */
import { memo } from "react"
import { Box } from "@/components/box/Box"
import { Icon } from "@/components/icon/Icon"
import { waitsForSpace } from "@/components/pressable/waitsForSpace"
import { Text, type TextProps } from "@/components/text/Text"
import { PressableListItem } from "./PressableListItem"
import { useSelectContext } from "./SelectContext"

export type SelectItemProps = { labelProps?: TextProps; rightLabelProps?: TextProps }

type SelectListItemProps = SelectItemProps & {
  item: unknown
  label: string
  rightLabel?: string
  isSelected: boolean
}

/**
 * Skips redraws while the props are shallowly equal, so a labelProps object built anew on each
 * render defeats it.
 */
export const SelectListItem = memo((props: SelectListItemProps) => {
  const { item, label, rightLabel, isSelected, labelProps, rightLabelProps } = props
  const choose = useSelectContext()
  // Shared by both labels; the caller's text props are spread after it and win.
  const text = {
    variant: isSelected ? "bodySmBold" : "bodySm",
    color: "textPrimary",
    numberOfLines: 1,
    marginRight: "ms",
    flexShrink: 1,
  } as const

  // The spoken name joins both labels, such as "Vegan, 12" for "Vegan" and "12". A press on the
  // selected row sends null, which asks to clear the choice.
  return (
    <PressableListItem
      role="radio"
      {...waitsForSpace}
      aria-label={rightLabel ? `${label}, ${rightLabel}` : label}
      aria-checked={isSelected}
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      paddingHorizontal="screenPadding"
      backgroundColor={isSelected ? "selectItemBackgroundToggled" : "selectItemBackground"}
      onPress={() => choose?.(isSelected ? null : item)}
    >
      <Text text={label} {...text} {...labelProps} />
      {/* A long label gives way first: here stand prices. */}
      <Box flexDirection="row" alignItems="center" flexShrink={0} maxWidth="50%">
        {rightLabel ? <Text text={rightLabel} textAlign="right" {...text} {...rightLabelProps} /> : null}
        {isSelected && <Icon name="check-circle" solid color="accentPrimary" />}
      </Box>
    </PressableListItem>
  )
})
SelectListItem.displayName = "SelectListItem"
