import { Fragment, useContext, useSyncExternalStore } from "react"
import { StyleSheet, View } from "react-native"
import { createPortals } from "./createPortals"
import { PortalsContext } from "./PortalsContext"

type Insets = { top?: number; bottom?: number; left?: number; right?: number }

export type ModalHostProps = { name: string; insets?: Insets }

const noPortals = createPortals()

/** A layer over its parent's whole area. Touches pass through wherever it shows nothing. */
export const ModalHost = ({ name, insets = {} }: ModalHostProps) => {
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
          <Fragment key={id}>{content}</Fragment>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: "box-none" },
  host: { flex: 1, pointerEvents: "box-none" },
})
