/*
 * Builds a complete ticket dto for tests, of which a test names only the fields it cares about.
 */
import { Time } from "@/utils/Time"

import { imageDto } from "../value/imageDto.fixture"
import type { TicketDto } from "./ticketMapper"

/**
 * fields is spread last, so it wins over each default, even over ticketKey. The end is a number
 * and the start is text, so both forms of a date occur.
 */
export const ticketDto = (ticketKey: string, fields: Partial<TicketDto> = {}): TicketDto => ({
  ticketKey,
  activityCoverImage: imageDto,
  activityEndDate: Date.now() + Time.DAY,
  activityKey: "concert",
  activityLocation: { description: null, label: "Main hall", link: null },
  activityStartDate: "2026-05-11T16:00:00.000Z",
  activityTitle: "Concert",
  consumedAt: null,
  claimedAt: 1,
  currency: "SEK",
  description: null,
  emailTransferredAt: null,
  emailTransferredTo: null,
  isTransferable: true,
  name: "Standard",
  price: 10_000,
  refundedAt: null,
  transferredAt: null,
  ...fields,
})
