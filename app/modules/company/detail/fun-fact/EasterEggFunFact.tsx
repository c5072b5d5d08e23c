/*
 * Draws a fact that can be pressed, and keeps its place in step with the modal that shows it. A
 * press measures the fact, opens the modal with that layout, and a little later sets the profile's
 * status to "searching", which turns the fact into an empty box. When the screen gets focus again,
 * a status still at "searching" goes back to "hidden" and the fact returns.
 */
import { useCallback, useEffect, useRef, useState } from "react"
import { StyleSheet, type View } from "react-native"
import { observer } from "mobx-react-lite"
import { useFocusEffect, useNavigation } from "@react-navigation/native"
import { Box, Pressable } from "@/components/ComponentsIndex"
import type { CompanyWithProfile } from "@/models/company/CompanyModel"
import { FunFact } from "./FunFact"
import { INITIAL_FUN_FACT_ANGLE } from "./funFactAngle"
import { measureInWindow } from "./measureInWindow"

const MEASURE_TIMEOUT = 1500
/** The fact leaves its place once it shows in the modal. */
const SEARCHING_DELAY = 500

type EasterEggFunFactProps = { company: CompanyWithProfile; funFact: string }

/** A partner's fact stands a little askew. A press lifts it into a modal, where it can be turned. */
export const EasterEggFunFact = observer(({ company, funFact }: EasterEggFunFactProps) => {
  const { key: companyKey, profile } = company
  const navigation = useNavigation()
  const fact = useRef<View>(null)
  // Stops a second press during the measurement from opening the modal twice. It's a ref because
  // nothing drawn depends on it.
  const isOpening = useRef(false)
  const searchTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const [height, setHeight] = useState<number>()

  useFocusEffect(
    useCallback(() => {
      // The modal may have closed without giving the fact back.
      clearTimeout(searchTimer.current)
      if (profile.easterEggStatus === "searching") profile.setEasterEggStatus("hidden")
    }, [profile]),
  )

  useEffect(() => () => clearTimeout(searchTimer.current), [])

  // The measurement may take up to MEASURE_TIMEOUT, and the student can have left the screen by
  // then, so focus is checked after the wait. Without a layout the modal still opens, but the fact
  // stays where it is. Otherwise its height is kept for the empty box, so that the facts below
  // don't move up.
  const open = async () => {
    if (isOpening.current) return
    isOpening.current = true
    const layout = await measureInWindow(fact.current, MEASURE_TIMEOUT)
    isOpening.current = false
    if (!navigation.isFocused()) return

    navigation.navigate("funFact", { companyKey, funFact, layout })
    if (!layout) return
    setHeight(layout.height)
    searchTimer.current = setTimeout(() => profile.setEasterEggStatus("searching"), SEARCHING_DELAY)
  }

  if (profile.easterEggStatus === "searching") return <Box height={height} />
  if (!__FLAGS__.PLG_FUN_FACT || profile.easterEggStatus !== "hidden") return <FunFact funFact={funFact} />
  return (
    <Box ref={fact} collapsable={false}>
      <Pressable onPress={open} style={styles.tilted}>
        <FunFact funFact={funFact} />
      </Pressable>
    </Box>
  )
})

/**
 * The angle is 0.008π, about 0.025 radians or 1.4 degrees. The tilt is on the inner Pressable, so
 * the outer box that gets measured is upright.
 */
const styles = StyleSheet.create({ tilted: { transform: [{ rotate: `${INITIAL_FUN_FACT_ANGLE}rad` }] } })
