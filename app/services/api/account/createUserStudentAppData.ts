import type { HttpClient } from "../HttpClient"
import { type CreateUserStudentAppDataForm, studentAppDataDtoMapper } from "./studentAppDataDtoMapper"
import { readOutcome } from "../readOutcome"

/** Gives the student role to an account that was made outside the app. */
export const createUserStudentAppData =
  (form: CreateUserStudentAppDataForm) => async (client: HttpClient) => {
    return readOutcome(
      await client.post("/v3/users/user/user-student-app-data", studentAppDataDtoMapper(form)),
    )
  }
