import { delay } from "@/utils/delay"
import { Time } from "@/utils/Time"

/** Runs the operation until it succeeds or the tries are used up, waiting longer after each failure. */
export const retryWithExponentialBackoff = async <Result>(
  operation: () => Promise<Result>,
  tries = 5,
  baseDelay: number = Time.SECOND,
): Promise<Result> => {
  for (let attempt = 1; ; attempt++) {
    try {
      return await operation()
    } catch (error) {
      if (attempt >= tries) throw error
      await delay(baseDelay * 1.5 ** attempt)
    }
  }
}
