/**
 * The header in which `scanConfig` sends a scan session's id.
 */
export const SCAN_SESSION_HEADER = "x-scan-session-id"
