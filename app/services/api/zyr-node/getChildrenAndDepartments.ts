/*
 * Asks the server for what hangs below one node of the organisation tree, and turns the answer
 * into two lists: child nodes and departments. The node comes first and the HTTP client second.
 * The node's key goes into the path, and serves as the default parent of the children.
 */
import { type PartialDepartmentDto, partialDepartmentMapper } from "../department/partialDepartmentMapper"
import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { pathSegment } from "../pathSegment"
import { readBody } from "../readBody"
import { type ZyrNodeDto, zyrNodeMapper } from "./zyrNodeMapper"
import type { ZyrNodeType } from "./zyrNodeTypes"

type NodeDataDto = { orgNodeChildren: ZyrNodeDto[]; attachedDepartments: PartialDepartmentDto[] }

/** Fetches the nodes below one and the departments that belong to it. */
export const getChildrenAndDepartments =
  ({ key, name, type }: { key: string; name: string; type: ZyrNodeType }) =>
  async (client: HttpClient) => {
    const response = await client.get<NodeDataDto>(
      `/v3/department-explorer/org-node-data/${pathSegment(key)}`,
    )
    // Holds a placeholder for the key, so the name is the same for every node.
    const requestName = "GET v3/department-explorer/org-node-data/:orgNodeKey"
    // Spread after the record's own fields, so these three win over any of the same name.
    const place = { orgNodeKey: key, orgNodeName: name, orgNodeType: type }
    return readBody(requestName, response, ({ orgNodeChildren, attachedDepartments }) => ({
      zyrNodes: listMapper(zyrNodeMapper(key), orgNodeChildren),
      departments: listMapper((dto) => partialDepartmentMapper({ ...dto, ...place }), attachedDepartments),
    }))
  }
