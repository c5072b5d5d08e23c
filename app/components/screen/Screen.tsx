/*
 * Frames a screen in one of two ways. Within a navigator it builds an overlay host from the
 * route's key, provides it to the body through context, and mounts the matching ModalHost beside
 * the body. Outside one it draws OutsideScreen, and only there does the statusBar prop count.
 */
import { useMemo } from "react"
import { useRoute } from "@react-navigation/native"
import { ModalHost } from "@/components/modal/ModalHost"
import { createScreenHost, ScreenHostContext } from "@/components/modal/ScreenHostContext"
import { BeneathOverlays } from "@/platform/windowOverlay/BeneathOverlays"
import { OutsideScreen, type OutsideScreenProps } from "./OutsideScreen"
import { RouteStatusBarStyle } from "./RouteStatusBarStyle"
import { ScreenBody, type ScreenBodyProps } from "./ScreenBody"

export type ScreenProps = OutsideScreenProps & { outsideNavigator?: boolean }

const RouteScreen = (body: ScreenBodyProps) => {
  const { key } = useRoute()
  // Kept for as long as the route's key stays the same: a new host on each render would redraw all
  // readers of the context.
  const screenHost = useMemo(() => createScreenHost(`screen-host-${key}`), [key])
  return (
    <>
      <RouteStatusBarStyle />
      <ScreenHostContext.Provider value={screenHost}>
        <BeneathOverlays isCovered={screenHost.sheets.useHasAny()}>
          <ScreenBody {...body} />
        </BeneathOverlays>
      </ScreenHostContext.Provider>
      <ModalHost name={screenHost.tooltipHostName} />
    </>
  )
}

/** The frame of every screen: its status bar, its body, and a host for its own toasters and tooltips. */
export const Screen = ({ outsideNavigator = false, statusBar, ...body }: ScreenProps) =>
  outsideNavigator ? <OutsideScreen statusBar={statusBar} {...body} /> : <RouteScreen {...body} />
