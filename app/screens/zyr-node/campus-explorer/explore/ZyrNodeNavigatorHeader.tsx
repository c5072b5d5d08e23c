/*
 * Draws the breadcrumbs of the node selected in the UI store, or nothing if there is none. The
 * screens of the stack write that selection when they come into focus.
 */
import { type ContextType } from "react"
import { observer } from "mobx-react-lite"
import { NavigationContext } from "@react-navigation/native"
import { ZyrNodeBreadcrumbs } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { logger } from "@/utils/logger/LoggerIndex"

/** `navigation` is that of the stack below, whose screens the crumbs step back through. */
type ZyrNodeNavigatorHeaderProps = { navigation: unknown }

export const ZyrNodeNavigatorHeader = observer(({ navigation }: ZyrNodeNavigatorHeaderProps) => {
  const { campusExplorer, setSelectedExplorerZyrNode } = useStores().uiStore
  const { selectedZyrNode } = campusExplorer
  // The header lies outside the stack's screens, so without this provider the crumbs would find
  // the navigation of the surrounding tabs.
  return (
    selectedZyrNode && (
      <NavigationContext.Provider value={navigation as ContextType<typeof NavigationContext>}>
        <ZyrNodeBreadcrumbs
          zyrNode={selectedZyrNode}
          onBreadcrumbPress={(zyrNode) => {
            // Moves the crumbs at the press itself, without waiting for a screen to come into
            // focus.
            setSelectedExplorerZyrNode(zyrNode)
            logger.recordUserAction("press_campus_explorer_breadcrumb", zyrNode.key, zyrNode.loggermeta)
          }}
        />
      </NavigationContext.Provider>
    )
  )
})
