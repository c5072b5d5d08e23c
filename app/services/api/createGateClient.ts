import { create } from "apisauce"

import { DEFAULT_API_CONFIG, JSON_HEADERS } from "./apiConfig"

/** The start gates ask before there is a user, and do their own retries. */
export const createGateClient = () =>
  create({ baseURL: DEFAULT_API_CONFIG.url, timeout: DEFAULT_API_CONFIG.timeout, headers: JSON_HEADERS })
