/*
 * Shows one discount code with its label and a button that hands the code's key, not its text, to
 * onRemove.
 */
import { Box, IconButton, Text } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import type { DiscountCode } from "@/models/cart/DiscountCodeModel"

type DiscountCodeItemProps = { discountCode: DiscountCode; onRemove: (key: string) => void }

export const DiscountCodeItem = ({ discountCode, onRemove }: DiscountCodeItemProps) => {
  // Code and label both go into the button's accessible name, since the icon alone wouldn't tell a
  // screen reader's user which row it removes.
  const { key, code, label } = discountCode
  return (
    <Box flexDirection="row" alignItems="center" gap="relatedContentMargin">
      <Text text={code} variant="bodyMdBold" flex={1} />
      <Text text={label} color="iconAlert" />
      <IconButton
        name="x-circle"
        variant="destructive"
        aria-label={translate("accessibility.remove", { name: `${code} ${label}` })}
        onPress={() => onRemove(key)}
      />
    </Box>
  )
}
