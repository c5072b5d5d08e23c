import { getSnapshot, type IAnyModelType, type Instance, typecheck, types } from "mobx-state-tree"

import { logger } from "@/utils/logger/LoggerIndex"

import { applyCheckedSnapshot } from "../helpers/applyCheckedSnapshot"
import { ZyrNodeConfigModel } from "./ZyrNodeConfigModel"
import { type ZyrNodeType, ZyrNodeTypeModel } from "./ZyrNodeTypeModel"

/** A node as servers' records give it: beside the model's own fields it may hold the branch below it. */
export type ZyrNodeSnapshot = {
  key: string
  name: string
  type: ZyrNodeType
  config?: (typeof ZyrNodeConfigModel)["CreationType"]
  metadata?: {
    attachedDepartmentCount: number
    zyrNodeChildCount: number
    zyrNodeChildType: ZyrNodeType | null
  }
  __unsafeParent: string | null
  children?: ZyrNodeSnapshot[]
}

/**
 * A place in the organisation tree: root, country, school, union, section. The tree holds what the user has
 * come across. Other models refer to nodes by key, so a node has to be added before such a reference is read.
 */
export const ZyrNodeModel = types
  .model("ZyrNode", {
    key: types.identifier,
    name: types.string,
    type: ZyrNodeTypeModel,
    config: types.maybe(ZyrNodeConfigModel),
    metadata: types.maybe(
      types.model({
        attachedDepartmentCount: types.number,
        zyrNodeChildCount: types.number,
        zyrNodeChildType: types.maybeNull(ZyrNodeTypeModel),
      }),
    ),
    __unsafeParent: types.maybeNull(types.reference(types.late((): IAnyModelType => ZyrNodeModel))),
    __unsafeChildren: types.map(types.late((): IAnyModelType => ZyrNodeModel)),
  })
  .views((self) => ({
    get isRoot() {
      return self.type === "root"
    },
    get parent(): ZyrNode | null {
      return self.__unsafeParent
    },
    get children(): ZyrNode[] {
      return [...self.__unsafeChildren.values()]
    },
  }))
  .views((self) => ({
    /** The ancestors below the root, top first. */
    get branch(): ZyrNode[] {
      const { parent } = self
      return !parent || parent.isRoot ? [] : [...parent.branch, parent]
    },
    get childrenCount() {
      return self.__unsafeChildren.size
    },
    get hasChildren() {
      return self.__unsafeChildren.size > 0
    },
    /** The nearest ancestor of a type. */
    parentByType(type: ZyrNodeType): ZyrNode | null {
      const { parent } = self
      return !parent || parent.type === type ? parent : parent.parentByType(type)
    },
    descendantByKey(key: string | null | undefined): ZyrNode | null {
      if (!key) return null
      for (const child of self.children) {
        const match = child.key === key ? child : child.descendantByKey(key)
        if (match) return match
      }
      return null
    },
  }))
  .actions((self) => ({
    /** Adds a node with the branch below it, or merges it into the child that is there already. */
    addZyrNode({ children = [], ...snapshot }: ZyrNodeSnapshot): void {
      try {
        typecheck(ZyrNodeModel, snapshot)
        const child: ZyrNode | undefined = self.__unsafeChildren.get(snapshot.key)
        if (child) child.setSelf({ ...snapshot, children })
        else (self.__unsafeChildren.put(snapshot) as ZyrNode).addZyrNodes(children)
      } catch (error) {
        logger.error(error)
      }
    },
  }))
  .actions((self) => ({
    addZyrNodes(snapshots: ZyrNodeSnapshot[]): void {
      snapshots.forEach(self.addZyrNode)
    },
  }))
  .actions((self) => ({
    /** Takes over a newer record. What it leaves out stays, and no child is ever removed. */
    setSelf({ children = [], config, metadata, ...fields }: ZyrNodeSnapshot): void {
      const held = getSnapshot(self)
      applyCheckedSnapshot(self, {
        ...held,
        ...fields,
        config: config ?? held.config,
        metadata: metadata ?? held.metadata,
      })
      self.addZyrNodes(children)
    },
  }))

export interface ZyrNode extends Instance<typeof ZyrNodeModel> {}
