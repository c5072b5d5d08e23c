import { crashReporter } from "@/platform/crashReporter/crashReporter"

import { nameAnswer } from "./unreadableAnswers"

/** Maps an optional record of the server; one that can't be mapped is reported and left out, unlike none. */
export const optionalMapper =
  <Dto, Result>(mapper: (dto: Dto) => Result) =>
  (dto: Dto | null | undefined): Result | null | undefined => {
    try {
      return dto ? mapper(dto) : null
    } catch (error) {
      crashReporter.reportError(nameAnswer(error), "bad-data")
      return undefined
    }
  }
