import type { ReactNode } from "react"
import { Box } from "@/components/box/Box"
import { Pressable, type PressableProps } from "@/components/pressable/Pressable"
import { Text } from "@/components/text/Text"
import { translate, type TxKeyPath, type TxOptions } from "@/i18n/I18nIndex"
import { Checkbox } from "./Checkbox"
import { useCheckboxActive } from "./useCheckboxActive"

export type SettingsToggleProps = Omit<PressableProps, "children" | "onPress"> & {
  value: boolean
  onToggle: () => void
  titleTx: TxKeyPath
  titleTxOptions?: TxOptions
  descriptionTx?: TxKeyPath
  descriptionTxOptions?: TxOptions
  children?: ReactNode
}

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
  const { active, ...pressHandlers } = useCheckboxActive({ onPressIn, onPressOut })

  return (
    <Pressable
      role="checkbox"
      aria-label={translate(titleTx, titleTxOptions)}
      aria-checked={value}
      flexDirection="row"
      alignItems="flex-start"
      paddingHorizontal="screenPadding"
      paddingVertical="containerPaddingSm"
      gap="relatedContentMargin"
      {...rest}
      {...pressHandlers}
      onPress={() => onToggle()}
    >
      <Checkbox value={value} active={active} margin="xxs" />
      <Box flex={1} top={-2}>
        <Text tx={titleTx} txOptions={titleTxOptions} variant="bodyMd" />
        {descriptionTx && (
          <Text tx={descriptionTx} txOptions={descriptionTxOptions} variant="bodySm" color="textSecondary" />
        )}
        {children}
      </Box>
    </Pressable>
  )
}
