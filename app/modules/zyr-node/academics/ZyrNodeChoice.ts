import type { ZyrNode } from "@/models/ModelsIndex"

/**
 * A node as forms know it. The types of a form's field names go through all that its values hold, which from
 * a whole node on is everything in the stores.
 */
export type ZyrNodeChoice = Pick<ZyrNode, "key">
