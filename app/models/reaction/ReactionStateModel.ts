import { type Instance, types } from "mobx-state-tree"

/** Which button of a screen has its menu open: one at most. */
export const ReactionStateModel = types
  .model("ReactionState", { activatedButtonId: types.maybe(types.string) })
  .actions((self) => ({
    activateButton(id?: string) {
      self.activatedButtonId = id
    },
    /** Scrolling closes the menu. */
    scrollHandler() {
      if (self.activatedButtonId) self.activatedButtonId = undefined
    },
  }))

export interface ReactionState extends Instance<typeof ReactionStateModel> {}
