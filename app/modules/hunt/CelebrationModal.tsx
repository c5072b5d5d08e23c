import { StyleSheet } from "react-native"
import { Box, Modal } from "@/components/ComponentsIndex"
import { QVHuntCelebration } from "./QVHuntCelebration"

/** Celebrates above all screens. */
export const CelebrationModal = ({ onDismiss }: { onDismiss: () => void }) => (
  <Modal onDismiss={onDismiss}>
    <Box style={StyleSheet.absoluteFill}>
      <QVHuntCelebration onDismiss={onDismiss} />
    </Box>
  </Modal>
)
