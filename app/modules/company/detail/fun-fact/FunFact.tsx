/*
 * Draws a fact as a line with a bullet, where the text may shrink so that long facts wrap inside
 * the row.
 */
import { StyleSheet } from "react-native"
import { Box, Text } from "@/components/ComponentsIndex"

export const FunFact = ({ funFact }: { funFact: string }) => (
  <Box flexDirection="row" paddingLeft="relatedContentMarginSm" gap="relatedContentMarginSm">
    <Text text="•" variant="bodyMd" color="textPrimary" style={styles.bullet} />
    <Text text={funFact} variant="bodyMd" color="textPrimary" flexShrink={1} />
  </Box>
)

const styles = StyleSheet.create({ bullet: { top: 1 } })
