import { Time } from "@/utils/Time"

import type { RequestFunction } from "./HttpClient"

const CHANGE_TIMEOUT = 30 * Time.SECOND

/**
 * Waits longer for the server to take what the student says. A slow request that is given up can still arrive: after a
 * newer one, which it undoes, or beside a second try.
 */
export const asChange =
  <Result>(request: RequestFunction<Result>): RequestFunction<Result> =>
  (client, config) => {
    client.addRequestTransform((sent) => {
      if (sent.method !== "get") sent.timeout ??= CHANGE_TIMEOUT
    })
    return request(client, config)
  }
