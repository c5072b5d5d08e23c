/** The sheet's own input looks after the on-screen keyboard, which browsers do by themselves. */
export { TextInput as BottomSheetTextInput } from "react-native"
