/*
 * Draws two buttons of equal width in a rounded bar at the bottom of the area screen. One clears
 * the form's areas directly, the other only reports the press, as the screen owns the drawing
 * state and shares it with the map. The bar's measures come from actionBarLayout, where the map's
 * padding is worked out from the same numbers.
 */
import { StyleSheet } from "react-native"
import { useFormContext } from "react-hook-form"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { Box, Button } from "@/components/ComponentsIndex"
import type { CareerFilterForm } from "@/models/career-filter/filterFormToFormSnapshot"
import { colors } from "@/theme/ThemeIndex"
import {
  ACTION_BAR_CONTAINER_MARGIN,
  ACTION_BAR_HEIGHT,
  ACTION_BAR_PADDING,
  ACTION_ITEM_RIGHT_MARGIN,
} from "./actionBarLayout"

/**
 * Common start of the translation keys for both buttons; the cancel text comes from the general
 * button keys instead.
 */
const texts = "career.filter.select-search-areas"

/**
 * The same callback starts and cancels drawing; isDrawing only picks the look and the text of the
 * button.
 */
type ActionBarProps = { isDrawing: boolean; onToggleDrawing: () => void }

/** Floats over the map. */
export const ActionBar = ({ isDrawing, onToggleDrawing }: ActionBarProps) => {
  // Needs a form provider above the screen. Clearing sets null, the value that the search area
  // group reads as no areas.
  const { setValue } = useFormContext<CareerFilterForm>()
  // Added to the margin, so that the bar stays above the home indicator on phones that have one.
  const { bottom } = useSafeAreaInsets()
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      backgroundColor="background"
      style={[styles.bar, { bottom: bottom + ACTION_BAR_CONTAINER_MARGIN }]}
    >
      <Button
        size="s"
        variant="destructive"
        tx={`${texts}.delete-all-areas:button-text`}
        onPress={() => setValue("areas", null)}
        style={styles.button}
      />
      <Button
        size="s"
        variant={isDrawing ? "secondary" : "primary"}
        tx={isDrawing ? "button.cancel" : `${texts}.start-draw-on-map-mode:button-text`}
        onPress={onToggleDrawing}
        style={styles.button}
      />
    </Box>
  )
}

/**
 * A radius of half the height makes the ends of the bar fully round. On Android the shadow comes
 * from elevation, on iOS from the shadow values, so both are set.
 */
const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    left: ACTION_BAR_CONTAINER_MARGIN,
    right: ACTION_BAR_CONTAINER_MARGIN,
    height: ACTION_BAR_HEIGHT,
    paddingHorizontal: ACTION_BAR_PADDING,
    borderRadius: ACTION_BAR_HEIGHT / 2,
    shadowColor: colors.shadow,
    shadowOffset: { width: 0, height: 3 },
    shadowOpacity: 0.26,
    shadowRadius: 8,
    elevation: 5,
  },
  button: { flex: 1, marginRight: ACTION_ITEM_RIGHT_MARGIN },
})
