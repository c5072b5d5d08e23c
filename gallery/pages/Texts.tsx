/*
 * Prints each text variant of the theme as its own name, followed by Swedish letters whose marks
 * show how much height the variant needs.
 */
import { Text } from "@/components/ComponentsIndex"
import { type TextVariant } from "@/theme/ThemeIndex"
import { textVariants } from "@/theme/typography"
import { Page } from "./Page"

/**
 * Object.keys is typed as string[], and the filter doesn't narrow it, so the cast restores the
 * names.
 */
const variants = Object.keys(textVariants).filter((name) => name !== "defaults") as Exclude<
  TextVariant,
  "defaults"
>[]

export const Texts = () => (
  <Page>
    {variants.map((variant) => (
      <Text key={variant} variant={variant} text={`${variant} Åäö`} />
    ))}
  </Page>
)
