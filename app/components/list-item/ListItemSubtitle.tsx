/*
 * Draws a subtitle as a link if it has an address, as a pressable text if it only has a press
 * handler, and otherwise as plain text that can be selected.
 */
import { PressableText, type PressableTextProps } from "@/components/button/PressableText"
import { Text } from "@/components/text/Text"
import type { TxKeyPath, TxOptions } from "@/i18n/I18nIndex"
import { Link } from "./Link"
import { LINK_HIT_SLOP, type ListItemLinkProps, type ListItemTextProps } from "./listItemText"

export type ListItemSubtitleProps = ListItemLinkProps & {
  subtitle?: string
  subtitleTx?: TxKeyPath
  subtitleTxOptions?: TxOptions
  subtitleUrl?: string
  /**
   * Spread last in all three forms, so its values win over the defaults. An `onPress` in here
   * replaces `onSubtitlePress`; beside an address it runs after the link has started to open.
   */
  subtitleProps?: ListItemTextProps
  /** Not used beside `subtitleUrl`. */
  onSubtitlePress?: PressableTextProps["onPress"]
}

export const ListItemSubtitle = ({
  subtitle,
  subtitleTx,
  subtitleTxOptions,
  subtitleUrl,
  subtitleProps,
  onSubtitlePress,
  onRedirect,
  onRedirectSuccess,
}: ListItemSubtitleProps) => {
  // An empty address counts as none and leads on to the other two forms.
  if (subtitleUrl)
    return (
      <Link
        label={subtitle}
        labelTx={subtitleTx}
        labelTxOptions={subtitleTxOptions}
        url={subtitleUrl}
        onRedirect={onRedirect}
        onSuccess={onRedirectSuccess}
        hitSlop={LINK_HIT_SLOP}
        variant="bodySm"
        {...subtitleProps}
      />
    )

  const text = { tx: subtitleTx, txOptions: subtitleTxOptions, text: subtitle }
  // Not for the link, which colours its text by whether it is pressed.
  const look = { variant: "bodySm", color: "textSecondary" } as const
  return onSubtitlePress ? (
    <PressableText {...text} {...look} onPress={onSubtitlePress} {...subtitleProps} />
  ) : (
    <Text selectable numberOfLines={1} {...text} {...look} {...subtitleProps} />
  )
}
