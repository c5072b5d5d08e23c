/*
 * Draws a calendar's colour as a small disc inside a black ring.
 */
import { StyleSheet, View } from "react-native"
import { Box, type BoxProps } from "@/components/box/Box"

type CalendarDotProps = Omit<BoxProps, "children" | "backgroundColor"> & { color: string }

/** The colour that a calendar has on the device. */
export const CalendarDot = ({ color, ...rest }: CalendarDotProps) => (
  <Box alignItems="center" justifyContent="center" {...rest} style={styles.ring}>
    <View style={[styles.disc, { backgroundColor: color }]} />
  </Box>
)

/**
 * The ring's 16 less a border of 2 on each side leaves 12, so the disc of 14 overlaps the border
 * by 1 all round and no gap shows.
 */
const styles = StyleSheet.create({
  ring: { width: 16, height: 16, borderRadius: 8, borderWidth: 2, borderColor: "black" },
  disc: { width: 14, height: 14, borderRadius: 7 },
})
