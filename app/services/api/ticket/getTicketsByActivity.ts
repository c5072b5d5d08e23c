/*
 * Asks for the tickets under one activity key and maps each of them, with that same key written
 * over whatever the answer holds, so that all carry the key asked for.
 */
import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { readBody } from "../readBody"
import { type TicketDto, ticketMapper } from "./ticketMapper"

/** Fetches the user's tickets of an activity. */
export const getTicketsByActivity = (activityKey: string) => async (client: HttpClient) => {
  const response = await client.get<TicketDto[]>("/v4/tickets/by-activity", { activityKey })
  return readBody("GET v4/tickets/by-activity", response, (dtos) => ({
    tickets: listMapper((dto) => ticketMapper({ ...dto, activityKey }), dtos),
  }))
}
