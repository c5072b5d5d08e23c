/*
 * Draws a bordered box with an optional icon, an optional title and a body text. Each text can
 * come as plain text or as a translation key with options, and both forms are passed on to the
 * text component.
 */
import { Box, Icon, Text } from "@/components/ComponentsIndex"
import type { BoxProps } from "@/components/box/Box"
import type { IconName } from "@/components/icon/Icon"
import type { TxKeyPath, TxOptions } from "@/i18n/I18nIndex"
import { ICON_SIZE } from "@/theme/ThemeIndex"

type InfoBoxProps = Omit<BoxProps, "children"> & {
  title?: string
  titleTx?: TxKeyPath
  titleTxOptions?: TxOptions
  body?: string
  bodyTx?: TxKeyPath
  bodyTxOptions?: TxOptions
  icon?: IconName
}

/** A notice that stands out from the text around it. */
export const InfoBox = (props: InfoBoxProps) => {
  // What remains in `rest` is spread after the box's own look, so callers can change padding or
  // colours. Without a title or its key the title line is left out, while the body is rendered
  // regardless. The title keeps to one line and shrinks to 90% at the least.
  const { title, titleTx, titleTxOptions, body, bodyTx, bodyTxOptions, icon, ...rest } = props
  return (
    <Box
      flexDirection="row"
      padding="containerPaddingSm"
      gap="relatedContentMargin"
      backgroundColor="infoBoxBackground"
      borderColor="infoBoxBorder"
      borderWidth={1}
      borderRadius="xs"
      {...rest}
    >
      {icon && <Icon name={icon} solid size={ICON_SIZE} color="infoBoxIcon" />}
      <Box flex={1}>
        {(title || titleTx) && (
          <Text
            {...{ text: title, tx: titleTx, txOptions: titleTxOptions }}
            variant="bodySmBold"
            color="infoBoxText"
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.9}
          />
        )}
        <Text
          {...{ text: body, tx: bodyTx, txOptions: bodyTxOptions }}
          variant="bodySm"
          color="infoBoxText"
        />
      </Box>
    </Box>
  )
}
