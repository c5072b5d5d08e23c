/*
 * Draws a title as plain selectable text, or as a link once there is an address or a press
 * handler.
 */
import { Text } from "@/components/text/Text"
import type { TxKeyPath, TxOptions } from "@/i18n/I18nIndex"
import { Link } from "./Link"
import { LINK_HIT_SLOP, type ListItemLinkProps, type ListItemTextProps } from "./listItemText"

export type ListItemTitleProps = ListItemLinkProps & {
  title?: string
  titleTx?: TxKeyPath
  titleTxOptions?: TxOptions
  /** Makes the title a link, as does an `onPress` among its properties. */
  titleUrl?: string
  titleProps?: ListItemTextProps
  maxLines: number
}

export const ListItemTitle = ({
  title,
  titleTx,
  titleTxOptions,
  titleUrl,
  titleProps,
  onRedirect,
  onRedirectSuccess,
  maxLines,
}: ListItemTitleProps) => {
  // `titleProps` comes last, so its `numberOfLines` wins over `maxLines`.
  const textProps = { variant: "bodySm", numberOfLines: maxLines, ...titleProps } as const
  // A title with just an `onPress` becomes a `Link` too: without an address that opens nothing and
  // only runs its callbacks.
  if (!titleUrl && !titleProps?.onPress)
    return <Text selectable tx={titleTx} txOptions={titleTxOptions} text={title} {...textProps} />

  return (
    <Link
      label={title}
      labelTx={titleTx}
      labelTxOptions={titleTxOptions}
      url={titleUrl}
      onRedirect={onRedirect}
      onSuccess={onRedirectSuccess}
      hitSlop={LINK_HIT_SLOP}
      {...textProps}
    />
  )
}
