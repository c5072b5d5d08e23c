/*
 * Asks for the known flags by name and maps the answer to on or off for each; callers find them
 * under flags once the kind is "ok".
 */
import { featureFlags } from "@/config/featureFlags"

import type { HttpClient } from "../HttpClient"
import { readBody } from "../readBody"
import { type FeatureFlagsDto, featureFlagsMapper } from "./featureFlagsMapper"

export const getFeatureFlags = async (client: HttpClient) => {
  const response = await client.post<FeatureFlagsDto>("/v1/feature-flags", { flags: featureFlags })
  return readBody("POST v1/feature-flags", response, (dto) => ({ flags: featureFlagsMapper(dto) }))
}
