/*
 * Sets a perk's label with its emoji as a heading over the company's own description, which goes
 * through HyperLink rather than plain text.
 */
import { observer } from "mobx-react-lite"
import { Box, type BoxProps } from "@/components/box/Box"
import { EmojiText } from "@/components/text/EmojiText"
import { HyperLink } from "@/components/text/HyperLink"
import type { PerkDescription } from "@/models/company/PerkDescriptionModel"

/**
 * Box props such as gap can be overridden, but the content is fixed.
 */
type Props = Omit<BoxProps, "children"> & { perkDescription: PerkDescription }

/** A perk with what the company says about it. */
export const PerkCard = observer(({ perkDescription: { perk, description }, ...rest }: Props) => (
  <Box gap="relatedContentMargin" {...rest}>
    <EmojiText variant="bodyMdBold" text={perk.labelWithEmoji} />
    <HyperLink variant="bodyMd" text={description} />
  </Box>
))
