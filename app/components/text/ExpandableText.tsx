import { type ReactNode, useEffect, useState } from "react"
import { FadeIn } from "react-native-reanimated"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { Box, type BoxProps } from "@/components/box/Box"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { useHeightTransition } from "@/components/transitions/useHeightTransition"
import { type ReColor, timings } from "@/theme/ThemeIndex"
import { isKeyboardFocus } from "@/utils/isKeyboardFocus"
import { useEvent } from "@/utils/useEvent"
import { SeeMore } from "./SeeMore"
import { Text, type TextProps } from "./Text"
import { useTruncation } from "./useTruncation"

const linkEntrance = detailSectionTransition(FadeIn)?.duration(timings.hypersonic)

export type ExpandableTextProps = Omit<BoxProps, "children"> & {
  children: string
  /** Draws the text, or what shows of it. */
  renderText?: (text: string) => ReactNode
  numberOfLines?: number
  variant?: TextProps["variant"]
  color?: ReColor
  textStyle?: TextProps["style"]
  onExpand?: () => void
  onContract?: () => void
}

/** A cut text must not end in a line of nothing but dots. */
const withoutBlankLines = (text: string) => text.trim().replace(/\n\s*\n/g, "\n")

const MeasuredText = ({
  children,
  renderText = (text) => text,
  numberOfLines = 5,
  variant,
  color,
  textStyle,
  onExpand,
  onContract,
  ...rest
}: ExpandableTextProps) => {
  const [lineLimit, setLineLimit] = useState<number | undefined>(numberOfLines)
  const { isMeasuring, isTruncated, measureVisible, measureFull } = useTruncation()
  const { followHeight, clipStyle } = useHeightTransition(isTruncated)
  const toggle = () => setLineLimit((limit) => (limit ? undefined : numberOfLines))

  const isExpanded = !lineLimit
  const isCut = !isExpanded && (isMeasuring || isTruncated)
  const report = useEvent(() => (isExpanded ? onExpand?.() : onContract?.()))
  useEffect(() => {
    report()
  }, [isExpanded, report])

  return (
    <Box {...rest} opacity={isMeasuring ? 0 : rest.opacity}>
      <Box>
        {isMeasuring && (
          <Box aria-hidden position="absolute" top={0} left={0} right={0} opacity={0} onLayout={measureFull}>
            <Text variant={variant} style={textStyle}>
              {renderText(withoutBlankLines(children))}
            </Text>
          </Box>
        )}
        <AnimatedBox style={clipStyle}>
          <Box
            // The focused link may lie beyond the last line shown.
            onFocus={(event) => {
              if (isKeyboardFocus(event)) setLineLimit(undefined)
            }}
            onLayout={(event) => {
              measureVisible?.(event)
              followHeight(event)
            }}
          >
            <Text
              {...{ variant, color }}
              // What takes presses is a link by default, and phones then find no other link in it.
              accessibilityRole="text"
              numberOfLines={isCut ? lineLimit : undefined}
              suppressHighlighting
              onPress={toggle}
              style={textStyle}
            >
              {renderText(isCut ? withoutBlankLines(children) : children)}
            </Text>
          </Box>
        </AnimatedBox>
      </Box>
      {isTruncated && (
        <AnimatedBox entering={linkEntrance} alignItems="flex-start">
          <SeeMore seeLess={isExpanded} variant={variant} marginTop="xxs" onPress={toggle} />
        </AnimatedBox>
      )}
    </Box>
  )
}

/** A text of a few lines that a tap shows whole. Blank lines don't count. */
export const ExpandableText = (props: ExpandableTextProps) => (
  // Another text has a length of its own.
  <MeasuredText key={props.children} {...props} />
)
