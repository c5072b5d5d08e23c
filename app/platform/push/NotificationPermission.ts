/**
 * Has no middle ground: an undecided or unavailable permission is also told as "denied".
 */
export type NotificationPermission = "granted" | "denied"
