/*
 * Turns a ticket from the server into the form the app works with. ticketMapper passes dates,
 * image, location, memberships and answers to mappers of their own and copies the rest. The
 * ticket's currency goes along to the answers, which have none themselves. Values without content
 * take two forms, null and undefined, and the difference matters to whoever merges a ticket with
 * an earlier record.
 */
import { sortByIndex } from "@/utils/sortByIndex"

import { type ActivityLocationDto, activityLocationMapper } from "../activity/activityLocationMapper"
import { listMapper } from "../listMapper"
import { nullableDateMapper } from "../nullableDateMapper"
import { optionalMapper } from "../optionalMapper"
import type { CurrencyDto } from "../value/CurrencyDto"
import { type ImageDto, imageSourceMapper } from "../value/imageSourceMapper"
import type { RequestedInfoAnswerDto } from "./RequestedInfoDto"
import { requestedInfoAnswerMapper } from "./requestedInfoAnswerMapper"

/** A date and time as text, or in milliseconds since 1970. */
type DateDto = string | number

type TicketMembershipDto = {
  expiredAt: DateDto | null
  logoUrl: string | null
  memberName: string | null
  name: string
  validFrom: DateDto | null
}

/** A ticket that the user owns. */
export type TicketDto = {
  ticketKey: string
  activityCoverImage: ImageDto
  activityEndDate: DateDto
  activityKey: string
  activityLocation: ActivityLocationDto
  activityStartDate: DateDto
  activityTitle: string
  consumedAt: DateDto | null
  claimedAt: DateDto
  /**
   * Also the currency of the extra costs in requestedInfoAnswers.
   */
  currency: CurrencyDto | null
  description: string | null
  emailTransferredAt: DateDto | null
  emailTransferredTo: string | null
  isTransferable: boolean
  /**
   * May be missing as well as null; ticketMapper gives null for both.
   */
  memberships?: TicketMembershipDto[] | null
  name: string
  price: number
  refundedAt: DateDto | null
  requestedInfoAnswers?: RequestedInfoAnswerDto[] | null
  transferredAt: DateDto | null
}

/** A date that can't be read is left out: an earlier record may have told it. */
const dateMapper = (date: DateDto) => nullableDateMapper(date) ?? undefined
const locationMapper = optionalMapper(activityLocationMapper)

/**
 * After this logoUrl is text in each case, while memberName may still be null.
 */
const ticketMembershipMapper = (dto: TicketMembershipDto) => ({
  expiredAt: nullableDateMapper(dto.expiredAt),
  logoUrl: dto.logoUrl ?? "",
  memberName: dto.memberName,
  name: dto.name,
  validFrom: nullableDateMapper(dto.validFrom),
})

/**
 * Start, end and claim belong to each ticket and go through dateMapper, so an unreadable one
 * becomes undefined. Consumption, refund and transfers may not have happened: they use
 * nullableDateMapper directly, so that a null result stays null. An empty list of memberships or
 * answers stays a list, since [] is truthy; only null or a missing list gives null. The answers
 * are sorted after mapping, so the order of the dto's list isn't kept.
 */
export const ticketMapper = (dto: TicketDto) => ({
  key: dto.ticketKey,
  activityCoverImage: imageSourceMapper(dto.activityCoverImage) ?? undefined,
  activityEndDate: dateMapper(dto.activityEndDate),
  activityKey: dto.activityKey,
  activityLocation: locationMapper(dto.activityLocation),
  activityStartDate: dateMapper(dto.activityStartDate),
  activityTitle: dto.activityTitle,
  consumedAt: nullableDateMapper(dto.consumedAt),
  claimedAt: dateMapper(dto.claimedAt),
  currency: dto.currency,
  description: dto.description,
  emailTransferredAt: nullableDateMapper(dto.emailTransferredAt),
  emailTransferredTo: dto.emailTransferredTo,
  isTransferable: dto.isTransferable,
  memberships: dto.memberships ? listMapper(ticketMembershipMapper, dto.memberships) : null,
  name: dto.name,
  price: dto.price,
  refundedAt: nullableDateMapper(dto.refundedAt),
  requestedInfoAnswers: dto.requestedInfoAnswers
    ? listMapper(requestedInfoAnswerMapper(dto.currency), dto.requestedInfoAnswers).sort(sortByIndex)
    : null,
  transferredAt: nullableDateMapper(dto.transferredAt),
})
