/*
 * Fetches the signed-in student's career filter; no key is sent, and careerFilterMapper narrows
 * what comes back.
 */
import type { HttpClient } from "../HttpClient"
import { readBody } from "../readBody"
import { careerFilterMapper, type UserCareerFilterDto } from "./careerFilterMapper"

export const getCareerFilter = async (client: HttpClient) => {
  const response = await client.get<UserCareerFilterDto>("/v4/career/filter")
  return readBody("GET v4/career/filter", response, (dto) => ({ careerFilter: careerFilterMapper(dto) }))
}
