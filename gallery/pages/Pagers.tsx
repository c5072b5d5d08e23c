/*
 * Pages through four slides with a round shape that drifts behind them. The backdrop reads the
 * pager's offset from context, while the page reports selection and completion in a note at the
 * top. The note holds one message, so a later event replaces the earlier one.
 */
import { useState } from "react"
import { useAnimatedStyle } from "react-native-reanimated"
import { AnimatedBox, Box, Icon, Pager, Screen, Text, usePagerContext } from "@/components/ComponentsIndex"

/**
 * The const assertion keeps the icon names as literals instead of widening them to string, and
 * each name also serves as its slide's key.
 */
const slides = [
  { icon: "calendar", text: "Everything that happens on campus" },
  { icon: "ticket", text: "Your tickets, in your pocket" },
  { icon: "identification", text: "Memberships that open doors" },
  { icon: "briefcase", text: "And a job when it is over" },
] as const

/**
 * Handed to Pager as a component, not as an element made here, so that Pager renders it where
 * usePagerContext can find its context.
 */
const Backdrop = () => {
  const { totalOffset } = usePagerContext()
  // Shifts the shape 40 to the left for each unit of offset: 0.5 gives -20 and 2 gives -80.
  // Reading the shared value inside the animated style moves it without a React render.
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: -40 * totalOffset.value }] }))
  return (
    <AnimatedBox
      position="absolute"
      top={80}
      left={120}
      width={260}
      height={260}
      backgroundColor="backgroundSecondary"
      style={[{ borderRadius: 130 }, moved]}
    />
  )
}

export const Pagers = () => {
  const [note, setNote] = useState("")
  return (
    <Screen safeArea>
      <Text testID="note" text={note} variant="bodySm" textAlign="center" />
      <Pager
        Backdrop={Backdrop}
        onComplete={() => setNote("complete")}
        onPageSelected={({ nativeEvent }) => setNote(`page ${nativeEvent.position}`)}
      >
        {slides.map(({ icon, text }) => (
          <Box
            key={icon}
            flex={1}
            alignItems="center"
            justifyContent="center"
            gap="contentMarginSm"
            padding="xl"
          >
            <Icon name={icon} size={64} color="accentPrimary" />
            <Text text={text} variant="titleMd" textAlign="center" />
          </Box>
        ))}
      </Pager>
    </Screen>
  )
}
