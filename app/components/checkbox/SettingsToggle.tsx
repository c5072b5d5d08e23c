/*
 * Shows a setting as a pressable row with a checkbox, a title and an optional description. The
 * whole row is one checkbox to screen readers, named by both texts. Children are drawn outside the
 * pressable, below it and in line with the texts. The value belongs to the parent, which must flip
 * it in onToggle.
 */
import type { ReactNode } from "react"
import { StyleSheet } from "react-native"
import { Box, type BoxProps } from "@/components/box/Box"
import { Pressable, type PressableProps } from "@/components/pressable/Pressable"
import { Text } from "@/components/text/Text"
import { translate, type TxKeyPath, type TxOptions } from "@/i18n/I18nIndex"
import { spacing } from "@/theme/ThemeIndex"
import { Checkbox } from "./Checkbox"
import { CHECKBOX_SIZE } from "./checkboxLayout"
import { useCheckboxActive } from "./useCheckboxActive"

export type SettingsToggleProps = Omit<BoxProps, "children"> &
  Pick<PressableProps, "onPressIn" | "onPressOut"> & {
    value: boolean
    /**
     * Gets neither the event nor the new value.
     */
    onToggle: () => void
    titleTx: TxKeyPath
    titleTxOptions?: TxOptions
    descriptionTx?: TxKeyPath
    descriptionTxOptions?: TxOptions
    /** What else belongs to the setting. It stands below the checkbox: no link in there could be reached. */
    children?: ReactNode
  }

/**
 * Moves the texts up without changing the layout. The children take the same shift, so their
 * distance from the texts stays as it is.
 */
const TEXT_TOP = -2

export const SettingsToggle = (props: SettingsToggleProps) => {
  const {
    value,
    onToggle,
    titleTx,
    titleTxOptions,
    descriptionTx,
    descriptionTxOptions,
    onPressIn,
    onPressOut,
    children,
    ...rest
  } = props
  // The caller's press handlers go through the hook, which calls them and then sets the flag that
  // lights up the checkbox.
  const { active, ...pressHandlers } = useCheckboxActive({ onPressIn, onPressOut })
  const title = translate(titleTx, titleTxOptions)
  // Stays undefined without a key. The label's filter then drops it, so no comma trails the title.
  const description = descriptionTx && translate(descriptionTx, descriptionTxOptions)

  // With children, the bottom padding moves from the pressable to the box below, which keeps the
  // two close together.
  return (
    <Box {...rest}>
      <Pressable
        role="checkbox"
        aria-label={[title, description].filter(Boolean).join(", ")}
        aria-checked={value}
        flexDirection="row"
        alignItems="flex-start"
        paddingHorizontal="screenPadding"
        paddingTop="containerPaddingSm"
        paddingBottom={children ? undefined : "containerPaddingSm"}
        gap="relatedContentMargin"
        {...pressHandlers}
        onPress={() => onToggle()}
      >
        <Checkbox value={value} active={active} margin="xxs" />
        <Box flex={1} top={TEXT_TOP}>
          <Text text={title} variant="bodyMd" />
          {description && <Text text={description} variant="bodySm" color="textSecondary" />}
        </Box>
      </Pressable>
      {children && (
        <Box
          top={TEXT_TOP}
          paddingRight="screenPadding"
          paddingBottom="containerPaddingSm"
          style={styles.below}
        >
          {children}
        </Box>
      )}
    </Box>
  )
}

/**
 * Adds up all that stands left of the texts: screen padding, checkbox, its margin on both sides
 * and the gap. A change to one of these in the row must be made here too.
 */
const styles = StyleSheet.create({
  below: {
    marginLeft: spacing.screenPadding + CHECKBOX_SIZE + 2 * spacing.xxs + spacing.relatedContentMargin,
  },
})
