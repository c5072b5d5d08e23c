/*
 * Shows a banner at the top of a screen and lets the content slide down for it. The banner is
 * positioned absolutely and takes no room, so an empty view above the content takes it instead.
 * When that view comes or goes, the layout transition animates the content to its new place.
 */
import type { PropsWithChildren } from "react"
import { View, type ViewStyle } from "react-native"
import { LinearTransition } from "react-native-reanimated"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import type { TxKeyPath } from "@/i18n/I18nIndex"
import { flexStyles } from "@/theme/ThemeIndex"
import { StatusBar } from "./StatusBar"

const layoutTransition = detailSectionTransition(LinearTransition)

type PushingStatusBarProps = PropsWithChildren<{
  isShown: boolean
  tx: TxKeyPath
  numberOfLines?: number
  /**
   * The two have to agree: the pusher's height is the room the content leaves for the banner, and
   * nothing here measures the banner.
   */
  styles: { statusBar: ViewStyle; pusher: ViewStyle }
}>

/** A banner over the top edge of the screen, and the content, which moves down to make room for it. */
export const PushingStatusBar = ({ isShown, tx, numberOfLines, styles, children }: PushingStatusBarProps) => (
  <View style={flexStyles.flex}>
    {isShown && <View style={styles.pusher} />}
    <AnimatedBox layout={layoutTransition} style={flexStyles.flex}>
      {children}
    </AnimatedBox>
    {isShown && (
      <StatusBar
        role="status"
        variant="info"
        tx={tx}
        numberOfLines={numberOfLines}
        position="absolute"
        width="100%"
        zIndex="eagle"
        style={styles.statusBar}
      />
    )}
  </View>
)
