import { type ReactNode, useContext } from "react"
import { NavigationContext, NavigationRouteContext } from "@react-navigation/native"
import { RecordContext } from "@/utils/records/RecordContext"
import { ScreenHostContext } from "./ScreenHostContext"

/** Carries the surroundings of an overlay, its screen and its record context, into the host that draws it. */
export const useContextBridge = () => {
  const navigation = useContext(NavigationContext)
  const route = useContext(NavigationRouteContext)
  const screenHost = useContext(ScreenHostContext)
  const recordContext = useContext(RecordContext)

  const bridge = (content: ReactNode) => (
    <NavigationContext.Provider value={navigation}>
      <NavigationRouteContext.Provider value={route}>
        <ScreenHostContext.Provider value={screenHost}>
          <RecordContext.Provider value={recordContext}>{content}</RecordContext.Provider>
        </ScreenHostContext.Provider>
      </NavigationRouteContext.Provider>
    </NavigationContext.Provider>
  )
  return bridge
}
