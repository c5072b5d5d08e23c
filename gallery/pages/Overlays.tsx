/*
 * Opens dialogs, menus and a tooltip, and logs what their callbacks report. Two dialogs and two
 * menus are opened through functions that hooks return, and one of each pair opens the other from
 * a button or item. A further dialog and the tooltip are instead controlled by local state. The
 * log keeps the order of events, which shows how choosing and dismissing follow each other.
 */
import { useRef, useState } from "react"
import type { View } from "react-native"
import { Box, Button, Dialog, Text, Tooltip, useMenu } from "@/components/ComponentsIndex"
import { useDialog } from "@/components/dialog/useDialog"
import { Page } from "./Page"
import { Section } from "./Section"

export const Overlays = () => {
  const [log, setLog] = useState<string[]>([])
  // The dialog behind this flag is given no onDismiss, so its "Got it" button is what sets the
  // flag back and unmounts it.
  const [isDialogShown, setIsDialogShown] = useState(false)
  const [isTooltipShown, setIsTooltipShown] = useState(false)
  const anchor = useRef<View>(null)
  // Binds the text now and logs it later, so each callback below can be made in the middle of an
  // options object.
  const note = (text: string) => () => setLog((lines) => [...lines, text])

  // Has to stand above openDialog, whose buttons read this constant during the same render;
  // reading it before its declaration would throw.
  const openSecondDialog = useDialog({
    title: "Second dialog",
    message: "Opened by a button of the first.",
    onDismiss: note("second dialog dismissed"),
  })
  // Leaving and dismissing write separate lines, so the log tells whether a pressed button also
  // dismisses the dialog, and which comes first.
  const openDialog = useDialog({
    title: "Leave the waiting list?",
    message: "You lose your place, and you can't get it back.",
    buttons: [
      { text: "Leave", onPress: note("left") },
      { text: "Open another dialog", variant: "secondary", onPress: openSecondDialog },
    ],
    onDismiss: note("dialog dismissed"),
  })
  // Declared before openMenu for the same reason as the second dialog: the "More" item takes this
  // function as its onPress.
  const openSecondMenu = useMenu({
    headerText: "Second menu",
    items: [{ icon: "check", text: "Done", onPress: note("done") }],
    onDismiss: note("second menu dismissed"),
  })
  const openMenu = useMenu({
    headerText: "Spring ball",
    items: [
      { icon: "bookmark", text: "Saved", toggled: true, onPress: note("saved") },
      { icon: "share", text: "Share", onPress: note("shared") },
      { icon: "ellipsis-vertical", text: "More", onPress: openSecondMenu },
      { icon: "trash", text: "Delete", variant: "destructive", onPress: note("deleted") },
    ],
    onDismiss: note("menu dismissed"),
  })

  return (
    <Page>
      <Section title="overlays">
        <Button text="Open dialog" onPress={openDialog} />
        <Button text="Open menu" onPress={openMenu} />
        <Button text="Own dialog" variant="secondary" onPress={() => setIsDialogShown(true)} />
        <Box ref={anchor}>
          <Tooltip
            visible={isTooltipShown}
            text="Tickets go on <f>sale</f> now"
            onDismiss={() => setIsTooltipShown(false)}
          >
            <Box>
              <Button text="Show tooltip" variant="secondary" onPress={() => setIsTooltipShown(true)} />
            </Box>
          </Tooltip>
        </Box>
      </Section>
      <Section title="what happened">
        <Text testID="log" text={log.join(", ")} />
      </Section>
      {isDialogShown && (
        <Dialog>
          <Text text="Without a way to dismiss it." textAlign="center" marginBottom="contentMarginSm" />
          <Button text="Got it" onPress={() => setIsDialogShown(false)} />
        </Dialog>
      )}
    </Page>
  )
}
