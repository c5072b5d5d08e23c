import { INDUSTRY_KEYS } from "@/services/api/career-filter/industryKeys"
import { capitalizeFirstLetter } from "@/utils/capitalizeFirstLetter"

/** Industries have their English names in every language. */
export const INDUSTRIES = INDUSTRY_KEYS.map((key) => ({
  key,
  name: capitalizeFirstLetter(key.replaceAll("_", " ")),
}))
