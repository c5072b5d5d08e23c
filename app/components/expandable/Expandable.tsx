import { ExpandableBase } from "./ExpandableBase"
import { ExpandableViewAll } from "./ExpandableViewAll"

/** A section that folds out. `Expandable.ViewAll` does so by a link of its own. */
export const Expandable = Object.assign(ExpandableBase, { ViewAll: ExpandableViewAll })
