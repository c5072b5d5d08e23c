/*
 * Shows the department's node if it has one. The sheet's host is named after the route's key, so
 * each open screen has a host of its own.
 */
import { observer } from "mobx-react-lite"
import { useRoute } from "@react-navigation/native"
import { ZyrNodeInfo } from "@/modules/zyr-node/ZyrNodeInfo"
import { useScreenDepartment } from "../ScreenDepartmentContext"
import { getNodeSheetHost } from "./getNodeSheetHost"

export const DepartmentZyrNode = observer(() => {
  const { name, zyrNode } = useScreenDepartment()
  const { key } = useRoute()
  return zyrNode && <ZyrNodeInfo zyrNode={zyrNode} portalHost={getNodeSheetHost(key)} sheetTitle={name} />
})
