import { useMemo } from "react"
import { StyleSheet } from "react-native"
import { Gesture, GestureDetector } from "react-native-gesture-handler"
import { Box, Pressable } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import { useBottomSheetGestureHandlers } from "@/platform/bottomSheet/bottomSheet"
import { HANDLE_HEIGHT, HANDLE_INDICATOR_HEIGHT, HANDLE_INDICATOR_TOP_MARGIN } from "@/theme/ThemeIndex"

type SheetHandleProps = {
  isExpanded: boolean
  /** For those who can't drag. A sheet with a single position has none. */
  onToggle?: () => void
}

/**
 * The strip over the top of the content that drags the sheet. It is part of the content: the library gives its own
 * handles a place above it, and Android passes no touches to what reaches out of that place.
 */
export const SheetHandle = ({ isExpanded, onToggle }: SheetHandleProps) => {
  const { handlePanGestureHandler } = useBottomSheetGestureHandlers()
  const { handleOnStart, handleOnChange, handleOnEnd, handleOnFinalize } = handlePanGestureHandler
  const gesture = useMemo(
    () =>
      Gesture.Pan()
        .shouldCancelWhenOutside(false)
        .onStart(handleOnStart)
        .onChange(handleOnChange)
        .onEnd(handleOnEnd)
        .onFinalize(handleOnFinalize),
    [handleOnStart, handleOnChange, handleOnEnd, handleOnFinalize],
  )
  return (
    <GestureDetector gesture={gesture}>
      <Box testID="sheet-handle" height={HANDLE_HEIGHT} alignItems="center" style={styles.strip}>
        <Pressable
          aria-label={translate(isExpanded ? "button.see-less" : "button.see-more")}
          width={40}
          height={HANDLE_INDICATOR_HEIGHT}
          marginTop={HANDLE_INDICATOR_TOP_MARGIN}
          backgroundColor="background"
          style={styles.indicator}
          disabled={!onToggle}
          onPress={onToggle}
        />
      </Box>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({
  strip: { position: "absolute", top: 0, left: 0, right: 0 },
  indicator: { borderRadius: HANDLE_INDICATOR_HEIGHT / 2, elevation: 3 },
})
