/*
 * Asks for the number of followed departments and passes on nothing but `count`.
 */
import type { HttpClient } from "../HttpClient"
import { readBody } from "../readBody"

export const getDepartmentFollowCount = async (client: HttpClient) => {
  const response = await client.get<{ count: number }>("/v3/departments/follow-count")
  return readBody("GET v3/departments/follow-count", response, ({ count }) => ({ count }))
}
