/*
 * Shows either a spinner or a funnel button followed by a row of badges that scrolls sideways. The
 * funnel and the badges both call onOpen, and pressing the badges also makes the funnel look
 * pressed, so they act as one control. The filter's state stays with the owner, which passes it in
 * as labels and flags.
 */
import { type PropsWithChildren, useRef } from "react"
import { ScrollView, StyleSheet } from "react-native"
import { Badge } from "@/components/badge/Badge"
import { Box } from "@/components/box/Box"
import { IconButton, type IconButtonHandle } from "@/components/button/IconButton"
import { Pressable } from "@/components/pressable/Pressable"
import { Spinner } from "@/components/spinner/Spinner"
import { EXTENSION_HEIGHT, SEPARATOR_WIDTH } from "@/theme/ThemeIndex"

/**
 * An empty list of labels still draws the pressable row with the children; only undefined leaves
 * both out. Labels serve as keys, so they must differ from each other.
 */
export type FilterBarProps = PropsWithChildren<{
  /** What the filter is set to; nothing while that isn't known. */
  labels?: readonly string[]
  isFiltering: boolean
  /**
   * While this is true the spinner takes the place of the funnel as well, so the filter can't be
   * opened from here.
   */
  isLoading?: boolean
  onOpen: () => void
}>

/** Sums up a filter above the list that it narrows, and opens it. The children are further badges. */
export const FilterBar = ({ labels, isFiltering, isLoading = false, onOpen, children }: FilterBarProps) => {
  // The badges' press handlers reach the button through this handle, without state that would draw
  // the bar again.
  const funnel = useRef<IconButtonHandle>(null)
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      height={EXTENSION_HEIGHT}
      gap="relatedContentMargin"
      paddingStart="screenPadding"
      backgroundColor="background"
      borderBottomWidth={SEPARATOR_WIDTH}
      borderBottomColor="separator"
    >
      {isLoading ? (
        <Spinner flex={1} />
      ) : (
        <>
          <IconButton ref={funnel} name="funnel" toggled={isFiltering} hitSlop={14} onPress={onOpen} />
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            style={styles.badges}
            contentContainerStyle={styles.content}
          >
            {labels && (
              <Pressable
                flexGrow={1}
                flexDirection="row"
                alignItems="center"
                gap="relatedContentMargin"
                paddingEnd="screenPadding"
                onPress={onOpen}
                onPressIn={() => funnel.current?.setActive(true)}
                onPressOut={() => funnel.current?.setActive(false)}
              >
                {labels.map((label) => (
                  <Badge key={label} variant="tertiary" label={label} />
                ))}
                {children}
              </Pressable>
            )}
          </ScrollView>
        </>
      )}
    </Box>
  )
}

/**
 * Growing to the full width, together with the pressable's own flexGrow, lets the empty space
 * after a few badges open the filter too.
 */
const styles = StyleSheet.create({ badges: { height: "100%" }, content: { flexGrow: 1 } })
