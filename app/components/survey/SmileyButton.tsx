/*
 * Draws a smiley as a button, with a round highlight behind it that answers to presses. The
 * highlight is larger than the smiley but positioned absolutely, so it doesn't move the
 * neighbours.
 */
import type { ComponentType } from "react"
import { StyleSheet } from "react-native"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { useIconButtonFeedback } from "@/components/button/useIconButtonFeedback"
import { Pressable } from "@/components/pressable/Pressable"
import { translate, type TxKeyPath } from "@/i18n/I18nIndex"
import { SMILEY_BUTTON_SIZE } from "./smileys"

const HIGHLIGHT_DIAMETER = 48
/**
 * How far the circle reaches past the button on each side: a button of 32 would give (48 - 32) / 2
 * = 8.
 */
const HIGHLIGHT_OVERHANG = (HIGHLIGHT_DIAMETER - SMILEY_BUTTON_SIZE) / 2

type SmileyButtonProps = { Smiley: ComponentType; labelTx: TxKeyPath; onPress: () => void }

export const SmileyButton = ({ Smiley, labelTx, onPress }: SmileyButtonProps) => {
  // `feedback` styles the highlight; the rest are handlers for the pressable.
  const { feedback, ...pressHandlers } = useIconButtonFeedback()
  return (
    <Pressable
      aria-label={translate(labelTx)}
      alignItems="center"
      justifyContent="center"
      hitSlop={12}
      onPress={onPress}
      {...pressHandlers}
    >
      <AnimatedBox
        position="absolute"
        backgroundColor="buttonIconPrimaryHighlight"
        style={[styles.highlight, feedback]}
      />
      <Smiley />
    </Pressable>
  )
}

/**
 * The negative offsets centre the circle on the button, and a radius of 24 makes it round.
 */
const styles = StyleSheet.create({
  highlight: {
    top: -HIGHLIGHT_OVERHANG,
    left: -HIGHLIGHT_OVERHANG,
    width: HIGHLIGHT_DIAMETER,
    height: HIGHLIGHT_DIAMETER,
    borderRadius: HIGHLIGHT_DIAMETER / 2,
  },
})
