import { useNavigation } from "@react-navigation/native"
import { useState } from "react"
import { useDialog } from "@/components/dialog/useDialog"
import type { RequestOutcome } from "@/models/helpers/status"
import { navigationRef } from "@/utils/navigation/navigationRef"

/**
 * Runs what a student asks for their application, and remembers that it failed until the next time. Whoever has left
 * the screen is told where they are by then.
 */
export const useAttempt = (membershipTypeKey: string) => {
  const navigation = useNavigation()
  const [hasFailed, setHasFailed] = useState(false)
  const tellFailure = useDialog({
    titleTx: "error.generic",
    buttons: [
      {
        tx: "membership-detail.view-application:button-text",
        onPress: () => navigationRef.navigate("membershipCheckoutStack", { membershipTypeKey }),
      },
    ],
  })

  /** Tells whether it succeeded. */
  const attempt = async (request: () => Promise<RequestOutcome | undefined>) => {
    setHasFailed(false)
    const outcome = await request()
    if (outcome === "error" && navigation.isFocused()) setHasFailed(true)
    else if (outcome === "error") tellFailure()
    return outcome === "done"
  }
  return { attempt, hasFailed, forgetFailure: () => setHasFailed(false) }
}
