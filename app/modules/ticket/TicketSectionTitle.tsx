/*
 * Gives the sections' titles one common look, which callers can override because their props are
 * spread last.
 */
import { Text } from "@/components/ComponentsIndex"
import type { TextProps } from "@/components/text/Text"
import type { TxKeyPath } from "@/i18n/I18nIndex"

export const TicketSectionTitle = ({ titleTx, ...rest }: TextProps & { titleTx: TxKeyPath }) => (
  <Text
    role="heading"
    tx={titleTx}
    variant="bodyMdBold"
    fontSize={14}
    lineHeight={21}
    color="textPrimary"
    {...rest}
  />
)
