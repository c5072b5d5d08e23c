import { useDialog } from "@/components/dialog/useDialog"
import { navigationRef } from "@/utils/navigation/navigationRef"

/** Gives a function that tells a student who has gone on that their application has failed, and leads back to it. */
export const useApplicationRefusal = (membershipTypeKey: string) =>
  useDialog({
    titleTx: "error.generic",
    buttons: [
      {
        tx: "membership-detail.view-application:button-text",
        onPress: () => navigationRef.navigate("membershipCheckoutStack", { membershipTypeKey }),
      },
    ],
  })
