import { types } from "mobx-state-tree"

/** The keys of offices, each under itself. The office store looks them up. */
export type OfficeReferences = Readonly<Record<string, string>>

/** Plain data: the library would check and wrap each reference, and the career maps bring them by the thousand. */
export const OfficeReferencesModel = types.frozen<OfficeReferences>()
