import type { ShortLinks } from "./contract"

/** No service shortens the app's links yet. Long ones lead to the same place, only without a preview. */
export const createShortLink: ShortLinks["create"] = async (longLink) => longLink
