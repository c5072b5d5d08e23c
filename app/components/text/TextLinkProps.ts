/*
 * Leaves out onPress, because the link itself decides what a press does.
 */
import type { TextProps } from "./Text"

export type TextLinkProps = Omit<TextProps, "onPress"> & { url: string }
