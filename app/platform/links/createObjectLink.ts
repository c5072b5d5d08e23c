import type { AttributionLinks } from "./contract"

/** No service shortens the app's links yet. The canonical address leads to the same place. */
export const createObjectLink: AttributionLinks["create"] = async ({ canonicalUrl }) => canonicalUrl
