/*
 * Maps an activity for its own page: the part that lists show as well comes from
 * `partialActivityMapper`, and the rest goes under `details`. Departments appear there by key
 * alone, so their names and logos have to be taken from the same dto separately, as
 * `extractAndMapDepartments` does.
 */
import { byKey } from "@/utils/byKey"

import type { PartialDepartmentDto } from "../department/partialDepartmentMapper"
import { listMapper } from "../listMapper"
import { requiredText } from "../requiredText"
import { type TicketTypeDto, ticketTypeMapper } from "../ticket/ticketTypeMapper"
import type { CurrencyDto } from "../value/CurrencyDto"
import { type ActivityLocationDto, activityLocationMapper } from "./activityLocationMapper"
import { type ContactDto, contactMapper } from "../value/contactMapper"
import { type LinkDto, linkMapper } from "./linkMapper"
import {
  type ActivityListKind,
  type PartialActivityDto,
  partialActivityMapper,
} from "./partialActivityMapper"
import { type QuestionDto, questionMapper } from "./questionMapper"

/** An activity with all that its own page shows. */
export type ActivityDto = Omit<PartialActivityDto, "host" | "cohosts" | "hasTickets"> & {
  /**
   * Whole departments stand here in place of the host and cohosts of the partial dto.
   */
  host: PartialDepartmentDto
  cohosts?: PartialDepartmentDto[] | null
  contact: ContactDto
  /**
   * Given once for the activity, and handed to the mapper of each ticket type along with the
   * ticket type itself.
   */
  departmentCurrency: CurrencyDto | null
  links?: LinkDto[] | null
  location: ActivityLocationDto
  questions: QuestionDto[]
  questionsActivated: boolean
  showAttendance: boolean
  /** A list, even an empty one, means that the activity has tickets. */
  ticketTypes?: TicketTypeDto[] | null
}

/**
 * The kind comes first, so that the function returned takes a dto alone and can serve as a mapper
 * for lists. `hasTickets` is worked out here, since this dto lacks it: an empty `ticketTypes`
 * gives true and a map, while null or a missing one gives false and null.
 */
export const activityMapper = (kind?: ActivityListKind) => (dto: ActivityDto) => {
  const { activityKey, cohosts, departmentCurrency, host, links, ticketTypes } = dto
  return {
    ...partialActivityMapper(kind)({ ...dto, hasTickets: Boolean(ticketTypes) }),
    details: {
      cohosts: cohosts
        ? listMapper(({ departmentKey }) => requiredText(departmentKey, "departmentKey"), cohosts)
        : null,
      contactDetails: contactMapper(dto.contact, "actv"),
      departmentCurrency,
      host: host.departmentKey,
      links: links ? listMapper(linkMapper, links) : null,
      location: activityLocationMapper(dto.location),
      questionsActivated: dto.questionsActivated,
      questionStore: { activityKey, questions: listMapper(questionMapper, dto.questions) },
      showAttendance: dto.showAttendance,
      ticketTypesMap: ticketTypes
        ? byKey(listMapper((ticketType) => ticketTypeMapper(ticketType, departmentCurrency), ticketTypes))
        : null,
    },
  }
}
