import { memo } from "react"
import { StyleSheet } from "react-native"
import { Separator } from "@/components/separator/Separator"

/** As on phones, with a pixel to spare: browsers' lists place the next row up to one too close, over the line. */
export const ListSeparator = memo(
  () => <Separator style={styles.spare} />,
  () => true,
)
ListSeparator.displayName = "ListSeparator"

const styles = StyleSheet.create({ spare: { marginBottom: 1 } })
