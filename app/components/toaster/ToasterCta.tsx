/*
 * Draws a toaster's call to action as bold, pressable text. useFeedback supplies both the animated
 * style of the outer box and the press handlers that drive it, so the two must stay together.
 */
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { touchMargin } from "@/components/button/touchMargin"
import { Pressable, type PressableProps } from "@/components/pressable/Pressable"
import { Text } from "@/components/text/Text"
import type { TextContent } from "@/components/text/textContent"
import { useFeedback } from "@/hooks/useFeedback"
import type { ReColor } from "@/theme/ThemeIndex"

const LINE_HEIGHT = 25.6

type ToasterCtaProps = TextContent & { color: ReColor; onPress?: PressableProps["onPress"] }

export const ToasterCta = ({ color, onPress, ...content }: ToasterCtaProps) => {
  // The handlers are spread before onPress, so the caller's onPress replaces any that they
  // contain, even when it is undefined.
  const { feedback, ...pressHandlers } = useFeedback()
  return (
    <AnimatedBox maxWidth="40%" style={feedback}>
      <Pressable role="button" hitSlop={touchMargin(LINE_HEIGHT)} {...pressHandlers} onPress={onPress}>
        <Text {...content} variant="bodyMdBold" color={color} />
      </Pressable>
    </AnimatedBox>
  )
}
