/*
 * Draws the button that switches between list and map, labelled with the view a press leads to,
 * not the one on show. It keeps no state: the caller passes mapVisible and changes it in
 * onToggleMap.
 */
import type { BoxProps } from "@/components/box/Box"
import { Box, Button } from "@/components/ComponentsIndex"
import { EXTENSION_HEIGHT } from "@/theme/ThemeIndex"

type ListMapToggleProps = Omit<BoxProps, "children"> & { mapVisible: boolean; onToggleMap: () => void }

/** In the middle, where it leaves the buttons of the cards beneath it free. */
export const ListMapToggle = ({ mapVisible, onToggleMap, ...rest }: ListMapToggleProps) => (
  <Box
    flexDirection="row"
    justifyContent="center"
    height={EXTENSION_HEIGHT}
    paddingVertical="ms"
    paddingHorizontal="ml"
    {...rest}
  >
    <Button
      size="s"
      {...(mapVisible
        ? { tx: "career.toggle-list:button-text", icon: "bars-3" }
        : { tx: "career.toggle-map:button-text", icon: "map" })}
      onPress={onToggleMap}
    />
  </Box>
)
