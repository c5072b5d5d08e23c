/*
 * Draws the central part of a ticket: a strip with its status or the transfer button, then the QR
 * code, the ticket's number in the row, and its name, description and price where it has them. The
 * ticket and its number come from the item's context, the count and the code's size from the
 * screen's context. Pressing the code pushes the modal with the same key, number and count.
 */
import { observer } from "mobx-react-lite"
import { Box, Icon, QrCode, Text } from "@/components/ComponentsIndex"
import type { TicketStatus } from "@/models/ticket/getTicketStatus"
import { SharedElement } from "@/utils/navigation/shared-element/SharedElement"
import { usePush } from "@/utils/navigation/usePush"
import { PerforatedBox } from "./PerforatedBox"
import { useTicketItemContext } from "./TicketItemContext"
import { QR_CODE_MARGIN, TICKET_ITEM_PADDING } from "./ticketLayout"
import { useTicketScreenContext } from "./TicketScreenContext"
import { TicketStatusBar } from "./TicketStatusBar"
import { TransferTicketButton } from "./TransferTicketButton"

/** The code of such a ticket opens no door any more. */
const GIVEN_UP: TicketStatus[] = ["transferred", "emailTransferred", "refunded"]

/**
 * The caller sets perforateBottom only when no other section follows, as a following section draws
 * the seam with its own upper edge.
 */
export const MainTicketSection = observer(({ perforateBottom }: { perforateBottom: boolean }) => {
  // Counted from 1, so it can be shown as it is, for example 2 of 3.
  const { ticket, ticketNumber } = useTicketItemContext()
  const { ticketCount, itemDimensions } = useTicketScreenContext()
  const push = usePush()
  // The key is the content of the QR code and also part of both shared element tags, which keeps
  // the tags of neighbouring tickets apart.
  const { key, status, name, description, priceLabel } = ticket

  // The strip on top is at least QR_CODE_MARGIN high even when it is empty, so a usable ticket
  // that can't be transferred keeps its code off the edge. A ticket that isn't "consumable" gets
  // the status bar and never the button. Consumed and expired tickets are not in GIVEN_UP, so
  // their code isn't disabled.
  return (
    <PerforatedBox perforateBottom={perforateBottom} paddingBottom={TICKET_ITEM_PADDING}>
      <Box minHeight={QR_CODE_MARGIN}>
        {status !== "consumable" ? (
          <TicketStatusBar marginBottom="contentMarginSm" />
        ) : (
          ticket.isTransferable && (
            <TransferTicketButton
              alignSelf="flex-end"
              marginTop="contentMarginSm"
              marginRight="contentMarginSm"
            />
          )
        )}
      </Box>
      <Box alignItems="center" marginHorizontal={TICKET_ITEM_PADDING}>
        <SharedElement tag={`qr.${key}`}>
          <QrCode
            value={key}
            size={itemDimensions.qrCodeSize}
            disabled={GIVEN_UP.includes(status)}
            onPress={() => push("qrModal", { ticketKey: key, ticketNumber, ticketCount })}
          />
        </SharedElement>
        <Box marginTop="contentMarginXs">
          <SharedElement tag={`ticket-count.${key}`}>
            <Text tx="ticket.count-indicator" txOptions={{ ticketNumber, ticketCount }} variant="bodySm" />
          </SharedElement>
        </Box>
        {name !== "" && (
          <Text text={name} variant="bodyMdBold" textAlign="center" marginTop="contentMarginSm" />
        )}
        {Boolean(description) && <Text text={description!} textAlign="center" marginTop="contentMarginXs" />}
        {priceLabel && (
          <Box flexDirection="row" alignItems="center" marginTop="contentMarginSm" gap="m">
            <Icon name="ticket" size={22} />
            <Text text={priceLabel} />
          </Box>
        )}
      </Box>
    </PerforatedBox>
  )
})
