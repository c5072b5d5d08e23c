/*
 * Shows the node whose key is in the route; in full screen it reaches beyond the safe area.
 */
import { Screen } from "@/components/ComponentsIndex"
import { useZyrNode } from "@/hooks/HooksIndex"
import { ZyrNodeDetail } from "@/modules/ModulesIndex"
import type { AnyParamList } from "@/utils/navigation/routes"

export const ZyrNodeScreen = ({ route }: { route: { params: AnyParamList["zyrNode"] } }) => {
  const { zyrNodeKey, isFullScreen } = route.params
  const { zyrNode } = useZyrNode(zyrNodeKey)
  // Nothing is drawn, not even the screen, as long as there is no node.
  return (
    zyrNode && (
      <Screen safeArea={!isFullScreen}>
        <ZyrNodeDetail zyrNode={zyrNode} isFullScreen={isFullScreen} />
      </Screen>
    )
  )
}
