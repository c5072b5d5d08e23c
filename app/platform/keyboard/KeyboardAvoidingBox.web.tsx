/*
 * A plain view, with nothing added to avoid a keyboard.
 */
import { View } from "react-native"

export const KeyboardAvoidingBox = View
