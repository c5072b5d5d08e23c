/*
 * Lets the app walk down the tree of nodes and see which departments hang on a node, and lists the
 * subject areas in a language. The tree itself comes from the data modules, while the departments
 * come from the shared state.
 */
import type { FastifyInstance } from "fastify"

import type { Language } from "../data/Language"
import { childrenOf, orgNodeByKey } from "../data/orgNodes"
import { subjectAreaCategories } from "../data/subjectAreas"
import { partialDepartment } from "../records/departmentRecord"
import { orgNodeRecord } from "../records/orgNodeRecord"
import { notFound } from "../server/ApiError"
import { object, oneOf } from "../server/schemas"

export const zyrNodeRoutes = async (app: FastifyInstance) => {
  const { state } = app

  // A missing and an empty `parentKey` both become null, which asks for the top of the tree.
  app.get<{ Querystring: { parentKey?: string } }>(
    "/v3/org-nodes/by-parent",
    { config: { access: "open" } },
    async ({ query }) => childrenOf(query.parentKey || null).map((node) => orgNodeRecord(state, node)),
  )

  app.get<{ Params: { orgNodeKey: string } }>(
    "/v3/department-explorer/org-node-data/:orgNodeKey",
    async ({ params: { orgNodeKey }, uid }) => {
      // Without this check an unknown key would look like a node with nothing below it.
      if (!orgNodeByKey(orgNodeKey)) throw notFound("Node")
      // Departments are matched on this exact node; those on nodes further down aren't included.
      return {
        orgNodeChildren: childrenOf(orgNodeKey).map((node) => orgNodeRecord(state, node)),
        attachedDepartments: state.departments
          .filter(({ orgNode }) => orgNode.orgNodeKey === orgNodeKey)
          .map((department) => partialDepartment(state, uid, department)),
      }
    },
  )

  // Being open, this route refuses a request that carries a token.
  app.get<{ Querystring: { language: Language } }>(
    "/v4/subject-area-categories",
    { config: { access: "open" }, schema: { querystring: object({ language: oneOf("en", "sv") }) } },
    async ({ query }) => subjectAreaCategories(query.language),
  )
}
