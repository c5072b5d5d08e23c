import { SCAN_SESSION_HEADER } from "../scanSessionHeader"

/** A ticket at the door of an activity. Whoever scans under a session sends its id with that one request. */
export type ScanRequest = { activityKey: string; ticketKey: string; sessionId?: string }

export const scanConfig = ({ sessionId }: ScanRequest) =>
  sessionId ? { headers: { [SCAN_SESSION_HEADER]: sessionId } } : undefined
