/*
 * Shows a dialog while the offer's flag is up and the screen has focus, with wording chosen from
 * the memberships it requires. The button and the dismissal share one close, which goes through
 * the offer's setter, as no state is held here.
 */
import { useIsFocused } from "@react-navigation/native"
import { observer } from "mobx-react-lite"
import { Keyboard } from "react-native"
import { Button, Dialog, Text } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import type { OfferWithRequiredMemberships } from "@/models/ModelsIndex"

/**
 * A single type is settled first, because "any" and "all" mean the same for it. Two types with
 * "any" give the any-of message.
 */
const getMessageKey = ({ combinationType, membershipTypeCount }: RequiredMemberships) => {
  if (membershipTypeCount === 1) return "membership-required"
  return combinationType === "any"
    ? "any-of-multiple-memberships-required"
    : "all-of-multiple-memberships-required"
}

type RequiredMemberships = OfferWithRequiredMemberships["details"]["requiredMemberships"]

/** Says which memberships open the offer to the student. */
export const MissingMembershipDialog = observer(({ offer }: { offer: OfferWithRequiredMemberships }) => {
  // A screen beneath may be about the same offer.
  const isFocused = useIsFocused()
  if (!isFocused || !offer.showMissingMembershipDialog) return null

  const { requiredMemberships } = offer.details
  // The count stands for one or several and isn't the real number: "any" of five types still gives
  // 1, and "all" of three gives 2.
  const count = requiredMemberships.combinationType === "all" ? 2 : 1
  const title = translate("offers.missing-required-membership-dialog.title", { count })
  const close = () => {
    Keyboard.dismiss()
    offer.setShowMissingMembershipDialog()
  }
  return (
    <Dialog avoidKeyboard aria-label={title} gap="contentMarginMd" onDismiss={close}>
      <Text role="heading" text={title} variant="bodyLgBold" textAlign="center" />
      <Text
        tx={`offers.missing-required-membership-dialog.message.${getMessageKey(requiredMemberships)}`}
        textAlign="center"
      />
      <Button tx="button.got-it" onPress={close} />
    </Dialog>
  )
})
