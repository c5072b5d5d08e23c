/*
 * Binds restyle's text to the app's theme, and derives its props without the ref.
 */
import type { ComponentProps } from "react"
import { createText } from "@shopify/restyle"
import type { Theme } from "@/theme/ThemeIndex"

export const ThemedText = createText<Theme>()

export type ThemedTextProps = Omit<ComponentProps<typeof ThemedText>, "ref">
