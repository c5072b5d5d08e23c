/*
 * Opens a confirmation sheet over a page and mounts it only while it is shown. The sheet lies in a
 * layer that fills the screen but lets touches outside its children through. Local state decides
 * whether the sheet exists, while one of its texts depends on a flag in the shared sample store.
 */
import { useRef, useState } from "react"
import { StyleSheet } from "react-native"
import { observer } from "mobx-react-lite"
import { Box, Button, Sheet, type SheetMethods, Text } from "@/components/ComponentsIndex"
import { sampleStore } from "../sampleStore"
import { Page } from "./Page"
import { Section } from "./Section"

/**
 * The "Delete" button runs this and deletes nothing: it flips the flag that chooses between the
 * two texts. The flag lives in the store, so its value outlasts the sheet.
 */
const toggleTraffic = () => {
  sampleStore.circuitBreakerActive = !sampleStore.circuitBreakerActive
}

export const Sheets = observer(() => {
  const [isShown, setIsShown] = useState(false)
  // "Keep it" asks the sheet to close through this ref instead of clearing isShown, which would
  // unmount it at once. Clearing the flag is left to onClose.
  const sheet = useRef<SheetMethods>(null)
  return (
    <>
      <Page>
        <Section title="sheet within a screen">
          <Button text="Open sheet" onPress={() => setIsShown(true)} />
        </Section>
      </Page>
      {isShown && (
        <Box style={StyleSheet.absoluteFill} pointerEvents="box-none">
          <Sheet ref={sheet} aria-label="Delete your account?" safeBottom onClose={() => setIsShown(false)}>
            {() => (
              <Box paddingHorizontal="screenPadding" paddingBottom="screenPadding" gap="contentMarginSm">
                <Text role="heading" text="Delete your account?" variant="titleSm" />
                <Text
                  text={sampleStore.circuitBreakerActive ? "Heavy traffic" : "Your tickets go with it."}
                  variant="bodyMd"
                />
                <Button text="Delete" variant="destructive" onPress={toggleTraffic} />
                <Button text="Keep it" variant="tertiary" onPress={() => sheet.current?.close()} />
              </Box>
            )}
          </Sheet>
        </Box>
      )}
    </>
  )
})
