/*
 * Draws one radio button for each reaction type in a row that is positioned against the button's
 * box. It keeps no state: the holder passes the current reaction, and decides in `onSelect` what a
 * choice does, including whether the menu closes.
 */
import { StyleSheet, useWindowDimensions } from "react-native"
import { Box, type BoxProps } from "@/components/box/Box"
import { Pressable } from "@/components/pressable/Pressable"
import { waitsForSpace } from "@/components/pressable/waitsForSpace"
import { translate } from "@/i18n/I18nIndex"
import { REACTION_TYPES, type ReactionType } from "@/services/api/reaction/reactionTypes"
import { colors } from "@/theme/ThemeIndex"
import { ReactionIcon } from "./ReactionIcon"
import { REACTION_BUTTON_HEIGHT } from "./reactionLayout"

/** Between the start of a comment's menu and the screen's other edge, all reactions must find room. */
const SURROUNDINGS = 112
/**
 * Cells are larger than the picture of 24 centred in them, which leaves more room to touch.
 */
const CELL_HEIGHT = 40
const MAX_CELL_WIDTH = 64
const ICON_SIZE = 24

/**
 * The pointer handler lands on the surrounding box, where touches on the cells bubble up to it.
 */
type ReactionMenuProps = Pick<BoxProps, "onPointerDown"> & {
  selected: ReactionType | null
  onSelect: (type: ReactionType) => void
}

/** Floats above the button that it belongs to. */
export const ReactionMenu = ({ selected, onSelect, ...rest }: ReactionMenuProps) => {
  const room = useWindowDimensions().width - SURROUNDINGS
  // Four reactions in a window 360 wide get (360 - 112) / 4 = 62 each; from 368 on, the cap of 64
  // holds.
  const width = Math.min(MAX_CELL_WIDTH, room / REACTION_TYPES.length)
  return (
    <Box
      role="radiogroup"
      position="absolute"
      bottom={REACTION_BUTTON_HEIGHT}
      left={REACTION_BUTTON_HEIGHT}
      flexDirection="row"
      backgroundColor="background"
      borderRadius="m"
      zIndex="tree"
      style={styles.shadow}
      {...rest}
    >
      {REACTION_TYPES.map((type) => (
        <Pressable
          key={type}
          role="radio"
          {...waitsForSpace}
          aria-label={translate(`accessibility.reactions.${type}`)}
          aria-checked={type === selected}
          alignItems="center"
          justifyContent="center"
          width={width}
          height={CELL_HEIGHT}
          onPress={() => onSelect(type)}
        >
          <ReactionIcon name={type} size={ICON_SIZE} />
        </Pressable>
      ))}
    </Box>
  )
}

/**
 * Android takes its shadow from `elevation`, iOS from the offset, opacity and radius.
 */
const styles = StyleSheet.create({
  shadow: {
    shadowColor: colors.shadow,
    shadowOpacity: 0.16,
    shadowRadius: 8,
    shadowOffset: { width: 1, height: 1 },
    elevation: 3,
  },
})
