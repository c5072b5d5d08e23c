/*
 * Shows a count in a small badge that zooms in when the count leaves zero and zooms out when it
 * returns there. An outer box stays mounted throughout and takes on the badge's measured width, so
 * the layout around it holds still during the exit.
 */
import { useState } from "react"
import { StyleSheet } from "react-native"
import { ZoomIn, ZoomOut } from "react-native-reanimated"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { Box, type BoxProps } from "@/components/box/Box"
import { Text } from "@/components/text/Text"

/**
 * Serves as height and least width, so a short count gives a circle and a longer one a pill.
 */
export const NOTIFICATION_BADGE_SIZE = 22
/**
 * Counts up to 9 show as they are; 10 and above show as "9+".
 */
const MAX_COUNT = 9

export const notificationBadgeStyles = StyleSheet.create({
  badge: { borderRadius: NOTIFICATION_BADGE_SIZE / 2 },
})

/**
 * The remaining box props go to the outer box, after its own, so a caller can override its height,
 * width or alignment.
 */
export type NotificationBadgeProps = Omit<BoxProps, "children"> & { count: number }

export const NotificationBadge = ({ count, ...rest }: NotificationBadgeProps) => {
  // The box keeps the badge's last width while the badge zooms out.
  const [width, setWidth] = useState<number>()
  // Until the first layout the width is undefined and the box sizes itself. At zero only the inner
  // badge goes, which lets its exit animation run inside the box.
  return (
    <Box height={NOTIFICATION_BADGE_SIZE} width={width} alignItems="flex-end" {...rest}>
      {count !== 0 && (
        <AnimatedBox
          entering={ZoomIn}
          exiting={ZoomOut}
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          minWidth={NOTIFICATION_BADGE_SIZE}
          height={NOTIFICATION_BADGE_SIZE}
          alignItems="center"
          justifyContent="center"
          backgroundColor="notificationBadgeBackground"
          borderColor="notificationBadgeBorder"
          borderWidth={1.5}
          style={notificationBadgeStyles.badge}
        >
          <Text
            text={count > MAX_COUNT ? `${MAX_COUNT}+` : String(count)}
            variant="bodySmBoldTemp"
            fontSize={12}
            lineHeight={15.6}
            numberOfLines={1}
            allowFontScaling={false}
            color="notificationBadgeText"
          />
        </AnimatedBox>
      )}
    </Box>
  )
}
