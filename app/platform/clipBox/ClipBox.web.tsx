import { StyleSheet, View, type ViewProps, type ViewStyle } from "react-native"

/** Browsers scroll a box with hidden parts when something within them gets the focus, but never a clipped one. */
export const ClipBox = ({ style, ...rest }: ViewProps) => <View style={[styles.clip, style]} {...rest} />

const styles = StyleSheet.create({ clip: { overflow: "clip" } as object as ViewStyle })
