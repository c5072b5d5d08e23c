import type { Language } from "@/i18n/I18nIndex"

import { getApiProblem } from "../getApiProblem"
import type { HttpClient } from "../HttpClient"
import { type CreateUserStudentAppDataForm, studentAppDataDtoMapper } from "./studentAppDataDtoMapper"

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
  const response = await client.post("/v3/users", body)
  return response.ok ? { kind: "ok" as const } : getApiProblem(response)
}
