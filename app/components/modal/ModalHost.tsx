import { Fragment, useContext, useSyncExternalStore } from "react"
import { StyleSheet, View } from "react-native"
import { WindowOverlay } from "@/platform/windowOverlay/WindowOverlay"
import { createPortals } from "./createPortals"
import { PortalsContext } from "./PortalsContext"

type Insets = { top?: number; bottom?: number; left?: number; right?: number }

export type ModalHostProps = {
  name: string
  insets?: Insets
  /** Draws each overlay above native modal screens too. Banners leave the screen beneath usable, dialogs don't. */
  overWindow?: "dialogs" | "banners"
}

const noPortals = createPortals()

/** A layer over its parent's whole area. Touches pass through wherever it shows nothing. */
export const ModalHost = ({ name, insets = {}, overWindow }: ModalHostProps) => {
  const portals = useContext(PortalsContext) ?? noPortals
  const layers = useSyncExternalStore(portals.subscribe, () => portals.layersOf(name))
  const { top, bottom, left, right } = insets

  return (
    <View
      style={[
        styles.layer,
        { paddingTop: top, paddingBottom: bottom, paddingLeft: left, paddingRight: right },
      ]}
    >
      <View style={styles.host}>
        {layers.map(({ id, content }) => (
          <Fragment key={id}>
            {overWindow ? (
              <WindowOverlay isPassive={overWindow === "banners"}>{content}</WindowOverlay>
            ) : (
              content
            )}
          </Fragment>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: "box-none" },
  host: { flex: 1, pointerEvents: "box-none" },
})
