/*
 * Shows a perk as a bordered, pressable tile with its emoji above its name.
 */
import { observer } from "mobx-react-lite"
import { Pressable, type PressableProps } from "@/components/pressable/Pressable"
import { Text } from "@/components/text/Text"
import type { Perk } from "@/models/career-filter/PerkModel"

type Props = Omit<PressableProps, "children"> & { perk: Perk }

/**
 * The label holds the name alone, which keeps the emoji out of what a screen reader says. Props in
 * rest override the tile's defaults.
 */
export const PerkBadge = observer(({ perk, ...rest }: Props) => (
  <Pressable
    aria-label={perk.name}
    alignItems="center"
    justifyContent="center"
    padding="containerPaddingSm"
    borderWidth={1}
    borderColor="perkBadgeBorder"
    borderRadius="xs"
    {...rest}
  >
    <Text text={perk.emoji} fontFamily="System" fontSize={24} lineHeight={28.8} />
    <Text text={perk.name} variant="bodySm" color="textPrimary" textAlign="center" />
  </Pressable>
))
