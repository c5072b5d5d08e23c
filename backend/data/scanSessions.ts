/** The activity for which each session may scan, by the session's id. */
export const createScanSessions = () => new Map([["sample-door-session", "club-night"]])
