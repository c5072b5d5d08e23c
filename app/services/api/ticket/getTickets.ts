/*
 * Fetches the tickets and maps them one by one, so that one that can't be read doesn't cost the
 * others. With `ACTIVATE_DUMMIES` set, each record passes through `injectDummies` before it is
 * mapped.
 */
import { ACTIVATE_DUMMIES } from "@/config/buildSettings"

import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { readBody } from "../readBody"
import { injectDummies } from "./injectDummies"
import { type TicketDto, ticketMapper } from "./ticketMapper"

/** Fetches the user's current tickets. */
export const getTickets = async (client: HttpClient) => {
  const response = await client.get<TicketDto[]>("/v4/tickets")
  return readBody("GET v4/tickets", response, (dtos) => ({
    tickets: listMapper((dto) => ticketMapper(ACTIVATE_DUMMIES ? injectDummies(dto) : dto), dtos),
  }))
}
