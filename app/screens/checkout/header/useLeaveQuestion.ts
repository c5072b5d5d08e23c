import { type NavigationAction, useNavigation, usePreventRemove } from "@react-navigation/native"
import { useState } from "react"

import { usePageHold } from "@/platform/pageHold/usePageHold"

/** Holds up whatever would take the screen away while something is at stake, until the buyer has agreed to it. */
export const useLeaveQuestion = (isAtStake: boolean) => {
  const navigation = useNavigation()
  const [heldAction, setHeldAction] = useState<NavigationAction>()
  usePreventRemove(isAtStake, ({ data }) => setHeldAction(data.action))

  usePageHold(isAtStake)
  // What ends in the meantime answers the question.
  if (heldAction && !isAtStake) setHeldAction(undefined)

  const stay = () => setHeldAction(undefined)
  return {
    isAsking: heldAction !== undefined,
    stay,
    /** The navigation asks no screen a second time about the same action. */
    leave: () => {
      stay()
      if (heldAction) navigation.dispatch(heldAction)
    },
  }
}
