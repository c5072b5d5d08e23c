import type { HttpClient } from "../HttpClient"
import { readOutcome } from "../readOutcome"

/** Tells that the user is looking at the list right now. */
export const updateNotificationsLastGlancedAtDate = async (client: HttpClient) =>
  readOutcome(await client.put("/v3/notifications/last-glanced-at"))
