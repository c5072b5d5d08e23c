import { featureFlags } from "@/config/featureFlags"

import { getApiProblem } from "../getApiProblem"
import type { HttpClient } from "../HttpClient"
import { guarded } from "../readBody"
import { type FeatureFlagsDto, featureFlagsMapper } from "./featureFlagsMapper"

export const getFeatureFlags = async (client: HttpClient) => {
  const response = await client.post<FeatureFlagsDto>("/v1/feature-flags", { flags: featureFlags })
  if (!response.ok) return getApiProblem(response)

  return guarded("POST v1/feature-flags", response, (dto) => ({ flags: featureFlagsMapper(dto) }))
}
