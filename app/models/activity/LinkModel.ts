/*
 * Describes a link by its title and URL, both required strings.
 */
import { type Instance, types } from "mobx-state-tree"

export const LinkModel = types.model("Link", { title: types.string, url: types.string })

export interface Link extends Instance<typeof LinkModel> {}
