import type { PushPermission } from "./contract"

/** A page needs no permission for the messages that the local backend sends it. Tests may say otherwise. */
let permission: PushPermission | undefined

export const readPagePermission = (): PushPermission =>
  permission ?? (__TEST_ENV__ ? "authorized" : "unavailable")

export const setPagePermission = (value: PushPermission) => {
  permission = value
}
