/*
 * Lifts a fun fact above the page it came from and lets two fingers turn it. There are two ways
 * out. A press puts the card back, which marks the egg as hidden and closes the modal. A full turn
 * sets isTurnedFully and, after a delay, isCelebrating, which marks the egg as found, records it
 * and swaps the card for the celebration. Dismissing that closes the modal.
 */
import { useEffect } from "react"
import type { NavigationProp } from "@react-navigation/native"
import { observer } from "mobx-react-lite"
import { FadeOut } from "react-native-reanimated"
import { GestureDetector } from "react-native-gesture-handler"
import { AnimatedBox, Box, Screen } from "@/components/ComponentsIndex"
import { CardPressable } from "@/components/pressable/CardPressable"
import { useCompany } from "@/hooks/data/DataHooksIndex"
import { translate } from "@/i18n/I18nIndex"
import { FunFact } from "@/modules/company/detail/fun-fact/FunFact"
import { QVHuntCelebration } from "@/modules/hunt/QVHuntCelebration"
import { useOverlayFocus } from "@/platform/overlayFocus/useOverlayFocus"
import { timings } from "@/theme/ThemeIndex"
import { logger } from "@/utils/logger/LoggerIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { useDelayedValue } from "@/utils/useDelayedValue"
import { useTurningCard } from "./useTurningCard"

const exiting = FadeOut.duration(timings.bambi)

type FunFactModalProps = {
  navigation: NavigationProp<AnyParamList>
  route: { params: AnyParamList["funFact"] }
}

/** A fact that was lifted off a company's page. Who turns it all the way round has found an easter egg. */
export const FunFactModal = observer(({ navigation, route }: FunFactModalProps) => {
  const { companyKey, funFact, layout } = route.params
  // Undefined as long as there is no company, so the status calls below are optional.
  const profile = useCompany(companyKey).company?.profile
  const context = useRecordContext()
  const { gesture, turn, isTurnedFully } = useTurningCard()
  // Follows the full turn after a pause, during which the turned card stays on the screen.
  const isCelebrating = useDelayedValue(isTurnedFully, { delay: timings.turtle })

  // Depends on the profile as well, so an egg is still marked as found if the company arrives
  // after the celebration has begun.
  useEffect(() => {
    if (isCelebrating) profile?.setEasterEggStatus("found")
  }, [isCelebrating, profile])
  // Kept apart from the effect above, as a profile that arrives late would otherwise record the
  // same find twice.
  useEffect(() => {
    if (isCelebrating) void logger.record({ action: "opn", element: "txt", target: "egg_plg_fun", context })
  }, [isCelebrating, context])

  const close = () => {
    // What lies beneath must not close with a second press.
    if (navigation.isFocused()) navigation.goBack()
  }
  const putBack = () => {
    // Between the full turn and the celebration a press does nothing. It would otherwise mark the
    // egg as hidden and close the modal just before it is found.
    if (isTurnedFully) return
    profile?.setEasterEggStatus("hidden")
    close()
  }

  // Gives the overlay the same way out as a press on the card. Like the other hooks, it must stay
  // above the return for the celebration.
  const dialog = useOverlayFocus(putBack)

  // Dismissal goes to close and not to putBack, which returns early after a full turn and would
  // leave the modal open.
  if (isCelebrating)
    return (
      <Screen backgroundColor="transparent">
        <QVHuntCelebration onDismiss={close} />
      </Screen>
    )
  // With a layout the card lies exactly where the params say, and without one it is centred. It
  // takes no touches itself, so a press on it reaches the pressable around it and closes the modal
  // too.
  return (
    <Screen backgroundColor="overlayLight">
      <Box {...dialog} aria-label={funFact} flex={1}>
        <GestureDetector gesture={gesture}>
          <CardPressable
            aria-label={translate("accessibility.close")}
            flex={1}
            justifyContent="center"
            paddingHorizontal="screenPadding"
            onPress={putBack}
          >
            <AnimatedBox
              exiting={exiting}
              pointerEvents="none"
              style={[layout && { position: "absolute", ...layout }, turn]}
            >
              <FunFact funFact={funFact} />
            </AnimatedBox>
          </CardPressable>
        </GestureDetector>
      </Box>
    </Screen>
  )
})
