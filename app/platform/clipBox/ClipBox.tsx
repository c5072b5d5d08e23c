import { StyleSheet, View, type ViewProps } from "react-native"

/** Hides what reaches beyond it. */
export const ClipBox = ({ style, ...rest }: ViewProps) => <View style={[styles.clip, style]} {...rest} />

const styles = StyleSheet.create({ clip: { overflow: "hidden" } })
