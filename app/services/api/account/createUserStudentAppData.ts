import { getApiProblem } from "../getApiProblem"
import type { HttpClient } from "../HttpClient"
import { type CreateUserStudentAppDataForm, studentAppDataDtoMapper } from "./studentAppDataDtoMapper"

/** Gives the student role to an account that was made outside the app. */
export const createUserStudentAppData =
  (form: CreateUserStudentAppDataForm) => async (client: HttpClient) => {
    const response = await client.post("/v3/users/user/user-student-app-data", studentAppDataDtoMapper(form))
    return response.ok ? { kind: "ok" as const } : getApiProblem(response)
  }
