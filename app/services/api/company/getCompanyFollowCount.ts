/*
 * Asks for the number of followed companies and passes on nothing but `count`.
 */
import type { HttpClient } from "../HttpClient"
import { readBody } from "../readBody"

export const getCompanyFollowCount = async (client: HttpClient) => {
  const response = await client.get<{ count: number }>("/v4/companies/follow-count")
  return readBody("GET v4/companies/follow-count", response, ({ count }) => ({ count }))
}
