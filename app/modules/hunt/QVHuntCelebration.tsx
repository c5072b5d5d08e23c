/*
 * Plays a timed celebration: a ticket springs up before a burst of light, confetti falls, a plane
 * crosses, and texts with a button to the giveaway form fade in. Two kinds of clock start on
 * mount. Delayed shared values move the ticket and the texts without rendering, while
 * `useElapsedSteps` triggers a render at each mark to add or remove whole elements. The constants
 * below tune both, so they need to be changed with each other in mind.
 */
import { useEffect } from "react"
import { StyleSheet } from "react-native"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { observer } from "mobx-react-lite"
import {
  FadeOut,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
  withTiming,
} from "react-native-reanimated"
import { AnimatedBox, Box, Button, Image, Pressable, Text } from "@/components/ComponentsIndex"
import { Confetti } from "@/components/celebration/Confetti"
import { limitHeight } from "@/components/image/limitHeight"
import { translate } from "@/i18n/I18nIndex"
import { VectorAnimation } from "@/platform/vectorAnimation/VectorAnimation"
import { timings, WINDOW_HEIGHT, WINDOW_WIDTH } from "@/theme/ThemeIndex"
import photo from "../../../assets/images/qv-ad.jpg"
import ticket from "../../../assets/images/qv-ticket.jpg"
import { createLightBurst } from "./createLightBurst"
import { FlyingPlane } from "./FlyingPlane"
import { useElapsedSteps } from "./useElapsedSteps"
import { useOpenGiveaway } from "./useOpenGiveaway"

/**
 * All times are in milliseconds from mount.
 */
const PICTURE_START = 200
const BURST_START = 340
const TEXT_START = 1500
/**
 * Until then a tap outside the button does nothing, so a stray one can't end the show early.
 */
const DISMISSIBLE_FROM = 2340
const CONFETTI_END = 3840
/**
 * In ascending order, as the code below reads the step as the number of marks passed: 0 at first,
 * 1 from 340, 2 from 2340 and 3 from 3840.
 */
const steps = [BURST_START, DISMISSIBLE_FROM, CONFETTI_END]

/**
 * Height of the stage for ticket, light and plane. The plane gets the same number to scale its
 * path by.
 */
const SHOW_HEIGHT = limitHeight(WINDOW_WIDTH, { height: WINDOW_HEIGHT })
/**
 * Applied to the stage's width and height alike, so the square ticket fits both: on a stage 400
 * high it is at most 300 wide.
 */
const PICTURE_SHARE = 0.75

const exiting = FadeOut.duration(400)
/**
 * Built once at load, so that renders pass the same animation object.
 */
const lightBurst = createLightBurst()

/** What whoever finds a partner's easter egg gets to see. It fills its host. */
export const QVHuntCelebration = observer(({ onDismiss }: { onDismiss?: () => void }) => {
  const { top, bottom } = useSafeAreaInsets()
  const openGiveaway = useOpenGiveaway()
  const step = useElapsedSteps(steps)

  const pictureSize = useSharedValue(0)
  const textOpacity = useSharedValue(0)
  // Shared values keep their identity between renders, so this runs once and later steps don't
  // restart the animations.
  useEffect(() => {
    pictureSize.set(withDelay(PICTURE_START, withSpring(1)))
    textOpacity.set(withDelay(TEXT_START, withTiming(1, { duration: timings.quick })))
  }, [pictureSize, textOpacity])
  // Starts at 0, so the ticket is invisible until its spring begins.
  const zoom = useAnimatedStyle(() => ({ transform: [{ scale: pictureSize.value }] }))
  // Shared by the heading and the bottom block, which therefore appear together.
  const fade = useAnimatedStyle(() => ({ opacity: textOpacity.value }))

  // Later siblings lie on top. The close area covers the screen and the ticket but comes before
  // the bottom block, so the button still gets its presses. It exists from step 2 and just with
  // `onDismiss`; without that, the celebration stays. Confetti lasts from 340 to 3840 ms and is
  // then unmounted.
  return (
    <AnimatedBox flex={1} justifyContent="center" overflow="hidden" exiting={exiting}>
      <Image source={photo} style={StyleSheet.absoluteFill} />
      <Box backgroundColor="overlay" opacity={0.9} style={StyleSheet.absoluteFill} />
      <AnimatedBox paddingHorizontal="screenPadding" style={[{ marginTop: top }, fade]}>
        <Text
          role="heading"
          text="Du hittade den!"
          variant="displaySm"
          fontSize={35}
          color="accentPrimary"
          textAlign="center"
          numberOfLines={1}
          adjustsFontSizeToFit
        />
      </AnimatedBox>
      <Box height={SHOW_HEIGHT} flexShrink={1} alignItems="center" justifyContent="center">
        {step >= 1 && <VectorAnimation animation={lightBurst} style={StyleSheet.absoluteFill} />}
        <AnimatedBox
          width={`${100 * PICTURE_SHARE}%`}
          maxWidth={PICTURE_SHARE * SHOW_HEIGHT}
          minHeight={150}
          overflow="hidden"
          style={[styles.picture, zoom]}
        >
          <Image source={ticket} width="100%" aspectRatio={1} />
        </AnimatedBox>
        <FlyingPlane areaHeight={SHOW_HEIGHT} />
      </Box>
      {step >= 1 && step < 3 && <Confetti kind="rain" style={[StyleSheet.absoluteFill, styles.confetti]} />}
      {step >= 2 && onDismiss && (
        <Pressable
          aria-label={translate("accessibility.close")}
          style={StyleSheet.absoluteFill}
          onPress={onDismiss}
        />
      )}
      <AnimatedBox
        alignItems="center"
        paddingHorizontal="screenPadding"
        gap="contentMarginMd"
        style={[{ paddingBottom: bottom }, fade]}
      >
        <Text
          text={`Delta i utlottningen genom att fylla i formuläret på ${__ENV__.HUNT_GIVEAWAY.domain}`}
          variant="displayXxs"
          color="accentPrimary"
          textAlign="center"
          numberOfLines={2}
          adjustsFontSizeToFit
        />
        <Button
          text="Gå till formuläret"
          variant="light"
          trailingIcon="arrow-top-right-on-square"
          onPress={() => void openGiveaway()}
        />
      </AnimatedBox>
    </AnimatedBox>
  )
})

/**
 * `confetti` stands after `absoluteFill` in its style list, so its `top` wins and the rain starts
 * lower.
 */
const styles = StyleSheet.create({
  picture: { borderRadius: 75 },
  confetti: { top: 50 },
})
