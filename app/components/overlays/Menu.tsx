/*
 * Draws the content of a menu sheet: a heading if there is one, then a button for each item. It
 * hands the sheet's close function to the focus hook and spreads what comes back on the outer box,
 * while each button takes the same function from the context by itself.
 */
import { Box } from "@/components/box/Box"
import type { MenuConfiguration } from "@/components/menu/MenuConfiguration"
import { Text } from "@/components/text/Text"
import { translate } from "@/i18n/I18nIndex"
import { useOverlayFocus } from "@/platform/overlayFocus/useOverlayFocus"
import { MenuButton } from "./MenuButton"
import { useCloseMenu } from "./useCloseMenu"

export const Menu = ({ items, headerText, headerTx, headerTxOptions }: MenuConfiguration) => {
  const dialog = useOverlayFocus(useCloseMenu())
  // An empty headerText counts as no header, and the box then makes up for the heading with
  // padding at the top. The label goes from headerTx to headerText to the general word for a menu,
  // so it is there without a header too.
  const hasHeader = Boolean(headerText || headerTx)
  return (
    <Box
      {...dialog}
      aria-label={
        (headerTx && translate(headerTx, headerTxOptions)) || headerText || translate("accessibility.menu")
      }
      marginHorizontal="containerPaddingMd"
      marginBottom="containerPaddingLg"
      paddingTop={hasHeader ? undefined : "containerPaddingSm"}
    >
      {hasHeader && (
        <Text
          role="heading"
          tx={headerTx}
          txOptions={headerTxOptions}
          text={headerText}
          variant="bodyLgBold"
          color="textPrimary"
          marginBottom="contentMarginMd"
        />
      )}
      {items.map((item, index) => (
        <MenuButton key={index} marginTop={index > 0 ? "contentMarginXs" : undefined} {...item} />
      ))}
    </Box>
  )
}
