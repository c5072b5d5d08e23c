/*
 * Turns the server's event type and its loose metadata into a named event for the app. A known
 * type keeps its name, and its metadata is adjusted where the app uses other field names or date
 * forms. An unknown type is reported and becomes the fallback event.
 */
import { crashReporter } from "@/platform/crashReporter/crashReporter"
import { nullableDateMapper } from "../nullableDateMapper"
import { NotificationEventDto, NotificationEventName } from "./NotificationEventDto"

/** Which fields there are depends on the event. The model refuses an event that lacks one of its own. */
type Metadata = Record<string, unknown>
type EventDto = { eventType: string; metadata: Metadata }

/**
 * Built once from the values, since the server sends "ticket_received" and not the key
 * `TicketReceived`.
 */
const knownEvents = new Set<string>(Object.values(NotificationEventDto))

const isKnown = (eventType: string): eventType is NotificationEventDto => knownEvents.has(eventType)

const toMetadata = (eventType: NotificationEventDto, metadata: Metadata): Metadata => {
  switch (eventType) {
    case "activity_post_created":
    case "company_post_created":
    case "department_post_created":
      // The old field stays beside the new one, as the spread copies the metadata first.
      return { ...metadata, post: metadata.message }
    case "membership_application_approved":
    case "membership_application_approved_awaiting_completion":
    case "membership_application_needs_more_info":
    case "membership_application_rejected":
    case "membership_invitation_created":
      return { ...metadata, membershipName: metadata.membershipTypeName }
    case "system_maintenance":
      // Only the two dates are passed on here; other metadata is dropped.
      return {
        startDate: nullableDateMapper(metadata.startDate as string),
        endDate: nullableDateMapper(metadata.endDate as string),
      }
    default:
      return metadata
  }
}

export const notificationEventMapper = ({
  eventType,
  metadata,
}: EventDto): { name: NotificationEventName; metadata: Metadata } => {
  if (!isKnown(eventType)) {
    crashReporter.reportError(new Error(`Unknown notification event: ${eventType}`))
    return { name: NotificationEventName.Fallback, metadata: {} }
  }
  // Checked after the fallback, so an unknown event may come without metadata while a known one
  // throws.
  if (typeof metadata !== "object" || metadata === null) throw new Error(`${eventType} without metadata`)
  return { name: eventType, metadata: toMetadata(eventType, metadata) }
}
