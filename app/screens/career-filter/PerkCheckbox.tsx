/*
 * Ties one perk to the perkKeys group, and redraws when its observable label changes.
 */
import { observer } from "mobx-react-lite"
import { GroupCheckbox } from "@/components/checkbox/GroupCheckbox"
import type { Perk } from "@/models/career-filter/PerkModel"

export const PerkCheckbox = observer(({ perk }: { perk: Perk }) => (
  <GroupCheckbox group="perkKeys" optionKey={perk.key} label={perk.labelWithEmoji} />
))
