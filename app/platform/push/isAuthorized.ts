/*
 * Reduces the five permission states to yes or no: provisional counts as yes, undetermined and
 * unavailable as no.
 */
import type { PushPermission } from "./contract"

export const isAuthorized = (permission: PushPermission) =>
  permission === "authorized" || permission === "provisional"
