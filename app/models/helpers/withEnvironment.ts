/*
 * Gives a node the environment that its tree was created with.
 */
import { getEnv, type IStateTreeNode } from "mobx-state-tree"
import type { Environment } from "./Environment"

export const withEnvironment = (self: IStateTreeNode) => ({
  views: {
    get env(): Environment {
      return getEnv<Environment>(self)
    },
  },
})
