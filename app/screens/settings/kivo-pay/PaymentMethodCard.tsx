/*
 * Draws one payment card as a row: an icon, a sentence with the brand and the last digits, and a
 * button to remove it. The row deletes nothing itself but hands the press to its parent through
 * onDelete. Being an observer, it redraws when an observable field it reads from the card changes.
 */
import { observer } from "mobx-react-lite"
import type { ComponentProps } from "react"

import { Box, Icon, IconButton, Text } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import type { PaymentCard } from "@/models/ModelsIndex"
import type { OperationStatus } from "@/models/helpers/status"
import { capitalizeFirstLetter } from "@/utils/capitalizeFirstLetter"

type PaymentMethodCardProps = Omit<ComponentProps<typeof Box>, "children"> & {
  paymentCard: PaymentCard
  onDelete: () => void
  /** Of the list's loading. */
  status: OperationStatus
}

/** The words between the brand and the digits. */
const getLabel = () =>
  translate("settings.kivo-pay.payment-methods:card-label", {
    cardProviderName: "",
    lastFourDigits: "",
  }).trim()

export const PaymentMethodCard = observer((props: PaymentMethodCardProps) => {
  // What is left in rest reaches the Box after its own layout props, so a parent can override the
  // gap or the alignment.
  const { paymentCard, onDelete, status, ...rest } = props
  const { cardProvider, lastFourDigits } = paymentCard
  const brand = capitalizeFirstLetter(cardProvider)
  return (
    <Box flexDirection="row" alignItems="center" gap="relatedContentMargin" {...rest}>
      <Icon name="credit-card" />
      <Text flex={1} numberOfLines={2}>
        <Text variant="bodyMdBold" text={`${brand} `} />
        {getLabel()}
        <Text variant="bodyMdBold" text={` ${lastFourDigits}`} />
      </Text>
      <IconButton
        name="x-circle"
        variant="destructive"
        disabled={status === "pending"}
        aria-label={translate("accessibility.remove", { name: `${brand} ${lastFourDigits}` })}
        onPress={onDelete}
      />
    </Box>
  )
})
