import { type SlimDepartmentDto, slimDepartmentMapper } from "../department/slimDepartmentMapper"
import { listMapper } from "../listMapper"
import { type ImageDto, imageSourceMapper } from "../value/imageSourceMapper"

/** The list that an activity came with, if that matters to where it shows. */
export type ActivityListKind = "calendar" | "feed"

/** An activity as lists have it. Times are milliseconds since 1970. */
export type PartialActivityDto = {
  activityKey: string
  host: SlimDepartmentDto
  cohosts?: SlimDepartmentDto[] | null
  coverImage: ImageDto
  createdAt: number
  description: string
  startDate: number
  endDate: number
  hasTickets: boolean
  isSaved: boolean
  title: string
}

export const partialActivityMapper = (kind?: ActivityListKind) => (dto: PartialActivityDto) => ({
  key: dto.activityKey,
  slimCohosts: dto.cohosts ? listMapper(slimDepartmentMapper, dto.cohosts) : null,
  coverImage: imageSourceMapper(dto.coverImage) ?? undefined,
  createdAt: dto.createdAt,
  description: dto.description,
  endDate: dto.endDate,
  hasTickets: dto.hasTickets,
  slimHost: slimDepartmentMapper(dto.host),
  isCalendarItem: kind === "calendar",
  isFeedItem: kind === "feed",
  isSaved: dto.isSaved,
  startDate: dto.startDate,
  title: dto.title,
})
