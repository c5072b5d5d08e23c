/*
 * Stacks three equal dots, each with a margin below it, the last one included.
 */
import { StyleSheet } from "react-native"
import { Box, type BoxProps } from "@/components/box/Box"

/** Three dots between the entries of a vertical timeline. */
export const TimelineEllipse = (props: Omit<BoxProps, "children">) => (
  <Box {...props}>
    {[0, 1, 2].map((index) => (
      <Box
        key={index}
        backgroundColor="timelineEllipse"
        marginBottom="relatedContentMargin"
        style={styles.dot}
      />
    ))}
  </Box>
)

/**
 * A radius of 2, half of the width of 4, makes the squares round.
 */
const styles = StyleSheet.create({ dot: { width: 4, height: 4, borderRadius: 2 } })
