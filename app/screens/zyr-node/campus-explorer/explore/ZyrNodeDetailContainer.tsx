/*
 * Turns the node key of a route into the node to show.
 */
import { useZyrNode } from "@/hooks/HooksIndex"
import { ExplorerNode } from "./ExplorerNode"

export const ZyrNodeDetailContainer = ({ route }: { route: { params: { zyrNodeKey: string } } }) => (
  <ExplorerNode zyrNode={useZyrNode(route.params.zyrNodeKey).zyrNode} />
)
