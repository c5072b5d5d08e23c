import {
  applySnapshot,
  detach,
  getSnapshot,
  type IAnyModelType,
  type Instance,
  resolveIdentifier,
  types,
} from "mobx-state-tree"

import { translate } from "@/i18n/I18nIndex"
import { getChildrenAndDepartments } from "@/services/api/zyr-node/getChildrenAndDepartments"
import { getZyrNodes } from "@/services/api/zyr-node/getZyrNodes"
import { definedFields } from "@/utils/definedFields"
import { logger } from "@/utils/logger/LoggerIndex"

import { type Department, DepartmentModel } from "../department/DepartmentModel"
import { applyCheckedSnapshot } from "../helpers/applyCheckedSnapshot"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { checkType } from "../helpers/checkType"
import { runRequest } from "../helpers/runRequest"
import { status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { withRootStore } from "../helpers/withRootStore"
import { getMetaLabel } from "./getMetaLabel"
import { getTypeBelow } from "./getTypeBelow"
import { ZyrNodeConfigModel } from "./ZyrNodeConfigModel"
import { type ZyrNodeType, ZyrNodeTypeModel } from "./ZyrNodeTypeModel"

/**
 * A node as servers' records give it: beside the model's own fields it may hold the branch below it. Damaged ones
 * lack a name or a type.
 */
export type ZyrNodeSnapshot = {
  key: string
  name?: string
  type?: ZyrNodeType
  config?: (typeof ZyrNodeConfigModel)["CreationType"]
  metadata?: {
    attachedDepartmentCount: number
    zyrNodeChildCount: number
    zyrNodeChildType: ZyrNodeType | null
  }
  departments?: string[]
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
    departments: types.array(types.safeReference(DepartmentModel, { acceptsUndefined: false })),
    __unsafeParent: types.maybeNull(types.reference(types.late((): IAnyModelType => ZyrNodeModel))),
    __unsafeChildren: types.map(types.late((): IAnyModelType => ZyrNodeModel)),
  })
  .volatile(status("getChildren"))
  .volatile(status("getChildrenAndDepartments"))
  .extend(withEnvironment)
  .extend(withRootStore)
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
    /** Nothing lies below. One whose children failed to load may have some. */
    get isLeaf() {
      return self.getChildrenStatus === "done" && self.__unsafeChildren.size === 0
    },
    get shouldGetChildren() {
      return self.__unsafeChildren.size === 0 && self.getChildrenStatus !== "pending"
    },
    /** Upper-case letters come first, and those with accents last. */
    get childrenByName(): ZyrNode[] {
      return [...self.children].sort((a, b) => (a.name < b.name ? -1 : Number(a.name > b.name)))
    },
    get departmentCount() {
      return self.departments.length
    },
    get departmentsByName(): Department[] {
      return [...self.departments].sort((a, b) => a.name.localeCompare(b.name))
    },
    /** What the node holds, as lists tell it before that is loaded. */
    get metaLabel() {
      return self.metadata ? getMetaLabel(self.metadata) : ""
    },
    get loggermeta() {
      return { org_node_name: self.name, org_node_type: self.type }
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
  .views((self) => ({
    get unfollowedDepartmentsByName() {
      return self.departmentsByName.filter(({ following }) => !following)
    },
    /** The node itself when it has the type, else its nearest ancestor that does. */
    selfOrParentByType(type: ZyrNodeType): ZyrNode | null {
      return self.type === type ? (self as ZyrNode) : self.parentByType(type)
    },
  }))
  .views((self) => ({
    /**
     * Whether a node that the tree holds elsewhere belongs here now. Only a branch cut short leads to the root
     * with a node that lies deeper, and nothing can lie below itself.
     */
    isNewParentOf(node: ZyrNode): boolean {
      const isAbove = node.isRoot || node === self || self.branch.includes(node)
      return !self.isRoot && !isAbove && node.parent !== self
    },
  }))
  .actions((self) => ({
    releaseChild(key: string): ZyrNode {
      return detach(self.__unsafeChildren.get(key))
    },
  }))
  .actions((self) => ({
    /**
     * Adds a node with the branch below it, or merges it into the one that the tree holds already, which moves
     * here: references find a node by its key, so the tree has to hold each key once.
     */
    addZyrNode({ children = [], ...record }: ZyrNodeSnapshot): void {
      try {
        const held = resolveIdentifier(ZyrNodeModel, self, record.key) as ZyrNode | undefined
        const type = record.type ?? held?.type ?? getTypeBelow(self.type)
        const name = record.name ?? held?.name ?? translate(`zyr-node.${type}`)
        const snapshot = { ...record, type, name, __unsafeParent: self.key }
        checkType(ZyrNodeModel, snapshot)
        if (!held) {
          ;(self.__unsafeChildren.put(snapshot) as ZyrNode).addZyrNodes(children)
          return
        }
        const isMoving = self.isNewParentOf(held)
        if (isMoving) self.__unsafeChildren.put(held.parent?.releaseChild(held.key))
        const parentKey = isMoving ? self.key : (held.parent?.key ?? null)
        held.setSelf({ ...snapshot, __unsafeParent: parentKey, children })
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
    setSelf({ children = [], departments = [], config, metadata, ...fields }: ZyrNodeSnapshot): void {
      const held = getSnapshot(self)
      applyCheckedSnapshot(self, {
        ...held,
        ...definedFields(fields),
        config: config ?? held.config,
        metadata: metadata ?? held.metadata,
        departments: [...new Set([...held.departments, ...departments])],
      })
      self.addZyrNodes(children)
    },
    setDepartments(departments: readonly { key: string }[]) {
      applySnapshot(
        self.departments,
        departments.map(({ key }) => key),
      )
    },
  }))
  .actions((self) => ({
    getChildren: asyncAction(self, () => {
      const request = getZyrNodes(self.isRoot ? {} : { parentKey: self.key })
      return runRequest(self, "getChildren", request, ({ zyrNodes }) => self.addZyrNodes(zyrNodes))
    }),
    /** Loads what the campus browser shows of a node, once. */
    getChildrenAndDepartments: asyncAction(self, function* (): Flow {
      if (self.getChildrenAndDepartmentsStatus === "done") return

      const request = getChildrenAndDepartments(self)
      yield* runRequest(self, "getChildrenAndDepartments", request, ({ zyrNodes, departments }) => {
        self.rootStore.departmentStore.addDepartments(departments)
        self.setDepartments(departments)
        self.addZyrNodes(zyrNodes)
      })
    }),
  }))

export interface ZyrNode extends Instance<typeof ZyrNodeModel> {}
