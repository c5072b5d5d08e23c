/*
 * Opens a modal while the store's `qvHunt` is "found", the value that a press on QVMarker sets.
 * Both ways out, the modal's own and the celebration's, set it to "inactive", and the observer
 * then renders nothing.
 */
import { StyleSheet } from "react-native"
import { observer } from "mobx-react-lite"
import { Box, Modal } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { lazyScreen } from "../lazyScreen"

/**
 * Made once, outside the component: a new lazy screen on each render would be another component
 * type and lose its loaded code.
 */
const Celebration = lazyScreen(
  async () => (await import("@/modules/hunt/QVHuntCelebration")).QVHuntCelebration,
)

/** Celebrates above all screens, once the partner's marker has been found on the map. */
export const QVHuntCelebrationScreen = observer(() => {
  const { easterEggs } = useStores().uiStore
  if (easterEggs.qvHunt !== "found") return null
  const dismiss = () => easterEggs.setProp("qvHunt", "inactive")
  return (
    <Modal onDismiss={dismiss}>
      <Box style={StyleSheet.absoluteFill}>
        <Celebration onDismiss={dismiss} />
      </Box>
    </Modal>
  )
})
