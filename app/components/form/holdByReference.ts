import { isStateTreeNode } from "mobx-state-tree"

class Held {}

/**
 * Forms copy the plain objects that they hold. A store's entity passes for one, and would be copied with all that
 * it refers to, but without its views; instances of classes are left as they are.
 */
export const holdByReference = <Value>(value: Value): Value => {
  if (isStateTreeNode(value) && Object.getPrototypeOf(value) === Object.prototype) {
    Object.setPrototypeOf(value, Held.prototype)
  }
  return value
}
