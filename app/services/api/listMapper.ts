import { crashReporter } from "@/platform/crashReporter/crashReporter"
import { isNotNull } from "@/utils/isNotNull"

import { nameAnswer } from "./unreadableAnswers"

/** Maps the items of a server's list; one that can't be mapped is reported and left out. */
export const listMapper = <Item, Result>(
  mapper: (item: Item, index: number) => Result,
  list: readonly Item[],
): NonNullable<Result>[] =>
  list
    .map((item, index) => {
      try {
        return mapper(item, index)
      } catch (error) {
        crashReporter.reportError(nameAnswer(error), "bad-data")
        return null
      }
    })
    .filter(isNotNull)
