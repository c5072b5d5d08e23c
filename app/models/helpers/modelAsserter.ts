import { getType, type IAnyModelType, type Instance, isStateTreeNode } from "mobx-state-tree"

/** Tells live nodes of a model by its registered name, so that two models of one name pass for each other. */
export const modelAsserter =
  <Model extends IAnyModelType>(model: Model) =>
  (value: unknown): value is Instance<Model> =>
    isStateTreeNode(value) && getType(value).name === model.name
