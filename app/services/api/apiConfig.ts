/*
 * Holds the defaults for API calls: the address from the build's environment, a timeout of ten
 * seconds and the JSON headers.
 */
import { Time } from "@/utils/Time"

export type ApiConfig = { url: string; timeout: number }

export const DEFAULT_API_CONFIG: ApiConfig = { url: __ENV__.API_URL, timeout: 10 * Time.SECOND }

export const JSON_HEADERS = {
  Accept: "application/json",
  "content-type": "application/json; charset=utf-8",
}
