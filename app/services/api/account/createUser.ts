/*
 * Creates a user with one post that joins the personal fields to the mapped study data. The fields
 * are picked by name, so that raw form values such as `orgNodeKeys` don't reach the server.
 */
import type { Language } from "@/i18n/I18nIndex"

import type { HttpClient } from "../HttpClient"
import { type CreateUserStudentAppDataForm, studentAppDataDtoMapper } from "./studentAppDataDtoMapper"
import { readOutcome } from "../readOutcome"

export type CreateUserForm = CreateUserStudentAppDataForm & {
  email: string
  firstName: string
  lastName: string
  language: Language
  password: string
}

export const createUser = (form: CreateUserForm) => async (client: HttpClient) => {
  const { email, firstName, lastName, language, password } = form
  const body = { email, firstName, lastName, language, password, ...studentAppDataDtoMapper(form) }
  return readOutcome(await client.post("/v3/users", body))
}
