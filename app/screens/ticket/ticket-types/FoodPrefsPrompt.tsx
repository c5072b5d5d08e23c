/*
 * Draws a button that opens the dialog, and tells the settings once the account has preferences
 * and no dialog is open. The dialog is mounted only while open, so each opening starts with an
 * empty form.
 */
import { useEffect } from "react"
import { observer } from "mobx-react-lite"
import { Box, Button, Text } from "@/components/ComponentsIndex"
import type { BoxProps } from "@/components/box/Box"
import { useToggle } from "@/hooks/useToggle"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { FoodPrefsDialog } from "./FoodPrefsDialog"

/** Offers to save once what the student eats, for all organisers to come. */
export const FoodPrefsPrompt = observer((props: Omit<BoxProps, "children">) => {
  const { accountService, settingsStore } = useStores()
  const [isOpen, setIsOpen] = useToggle()
  // An earlier save may come through while the next text is being typed. Ending the prompt then
  // would take the open dialog away with it.
  const isDone = Boolean(accountService.account?.foodPreferences) && !isOpen
  // Runs on mount too, so an account that already has preferences needs no press.
  useEffect(() => {
    if (isDone) settingsStore.toggleBeenPromtedForFoodPreferences()
  }, [isDone, settingsStore])

  return (
    <Box gap="relatedContentMargin" {...props}>
      <Text role="heading" tx="ticket-cart.food-preferences.title" variant="bodyMdBold" />
      <Text tx="ticket-cart.food-preferences.instructions" />
      <Button
        tx="ticket-cart.food-preferences.add-food-preferences:button-text"
        variant="secondary"
        size="m"
        marginTop="relatedContentMargin"
        onPress={setIsOpen.on}
      />
      {isOpen && <FoodPrefsDialog onDismiss={setIsOpen.off} />}
    </Box>
  )
})
