/** Phones shrink a text to its room themselves. */
export { ThemedText as FittedText } from "./ThemedText"
