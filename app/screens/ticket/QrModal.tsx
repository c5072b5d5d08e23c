/*
 * Fills the screen with a ticket's QR code and its place in the count, and raises the brightness
 * meanwhile. A press, the overlay's own way out and a ticket that gets spent all lead to the same
 * close. The content takes no touches itself, so a press on the code reaches the surface around
 * it. The shared element tags contain the ticket's key, which keeps the tickets' transitions
 * apart.
 */
import type { NavigationProp } from "@react-navigation/native"
import { useWindowDimensions } from "react-native"
import { Box, QrCode, Text } from "@/components/ComponentsIndex"
import { CardPressable } from "@/components/pressable/CardPressable"
import { useMaximumBrightness } from "@/components/code/useMaximumBrightness"
import { useTabBarContext } from "@/hooks/useTabBarContext"
import { translate } from "@/i18n/I18nIndex"
import { useOverlayFocus } from "@/platform/overlayFocus/useOverlayFocus"
import { BODY_MD_LINE_HEIGHT, spacing, timings } from "@/theme/ThemeIndex"
import { delay } from "@/utils/delay"
import type { TicketStackParamList } from "@/utils/navigation/routes"
import { SharedElement } from "@/utils/navigation/shared-element/SharedElement"
import { useSwipeBack } from "@/utils/navigation/useSwipeBack"
import { useSpentTicket } from "./useSpentTicket"

/**
 * The count's line and the margin above it, kept free so that the code can't push them out.
 */
const COUNT_HEIGHT = BODY_MD_LINE_HEIGHT + spacing.contentMarginXs

type QrModalProps = {
  navigation: NavigationProp<TicketStackParamList>
  route: { params: TicketStackParamList["qrModal"] }
}

/** A ticket's code as large and as bright as the screen allows, for the scanner at the door. */
export const QrModal = ({ navigation, route }: QrModalProps) => {
  const { ticketKey, ticketNumber, ticketCount } = route.params
  const { resetBrightness, hasBeenToggledManually } = useMaximumBrightness()
  const { width, height } = useWindowDimensions()
  const { tabBarCompensation } = useTabBarContext()
  // The code is square, so the smaller side decides. With a width of 390 and 700 left here, it
  // measures 390 less the padding on both sides; in a wide, low window this height sets the limit.
  const roomAbove = height - tabBarCompensation - COUNT_HEIGHT
  useSwipeBack(false)

  const close = async () => {
    // The ticket screen beneath must not close with a second press.
    if (!navigation.isFocused()) return
    // Leaves first and restores the brightness after a short wait. A brightness that the user has
    // switched by hand is left as it is.
    navigation.goBack()
    await delay(timings.lightspeed)
    if (!hasBeenToggledManually) await resetBrightness()
  }

  // May fire while a press is already closing the modal; the focus check in close then stops the
  // second call.
  useSpentTicket(ticketKey, () => void close())
  const dialog = useOverlayFocus(() => void close())
  return (
    <Box {...dialog} aria-label={translate("accessibility.qr-code")} flex={1}>
      <CardPressable
        aria-label={translate("accessibility.close")}
        flex={1}
        alignItems="center"
        justifyContent="center"
        backgroundColor="overlay"
        onPress={() => void close()}
        style={{ paddingBottom: tabBarCompensation }}
      >
        <Box alignItems="center" pointerEvents="none">
          <SharedElement tag={`qr.${ticketKey}`}>
            <QrCode value={ticketKey} size={Math.min(width, roomAbove) - 2 * spacing.screenPadding} />
          </SharedElement>
          <Box marginTop="contentMarginXs">
            <SharedElement tag={`ticket-count.${ticketKey}`}>
              <Text
                tx="ticket.count-indicator"
                txOptions={{ ticketNumber, ticketCount }}
                variant="bodyMd"
                color="qrCodeModalTicketCountIndicatorText"
              />
            </SharedElement>
          </Box>
        </Box>
      </CardPressable>
    </Box>
  )
}
