import { types } from "mobx-state-tree"

/** What the student has to do: change the answers, or act on the reviewer's note. */
export const NeedsMoreInfoReasonModel = types.enumeration("NeedsMoreInfoReason", ["answers", "other"])
