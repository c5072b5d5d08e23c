/*
 * Tells of a failed render in a form that people can read and pass on: an apology, the error's own
 * text, the diagnostics, and a button that calls `onReset`. ErrorBoundary renders it in place of
 * the failed tree and passes a reset that restarts the app and logs its own failure, so the press
 * needs no handling of errors here.
 */
import { ScrollView } from "react-native"
// Straight from their modules: the index has screens of its own, and each screen this one.
import { Box } from "@/components/box/Box"
import { Button } from "@/components/button/Button"
import { OutsideScreen } from "@/components/screen/OutsideScreen"
import { Text } from "@/components/text/Text"
import { FullScreenMessageBackdrop } from "@/modules/backdrop/FullScreenMessageBackdrop"
import { spacing } from "@/theme/ThemeIndex"
import { Diagnostics } from "./Diagnostics"

/**
 * Caps the box around the error text, so that a long message scrolls inside it and doesn't push
 * the diagnostics and the button far down.
 */
const MAX_ERROR_HEIGHT = 150

/**
 * Anything can be thrown, hence `unknown`. `String(error)` turns an Error into text such as
 * "Error: No start date" and copes with a thrown string or undefined too.
 */
type ErrorScreenProps = { error: unknown; onReset: () => void }

export const ErrorScreen = ({ error, onReset }: ErrorScreenProps) => (
  <OutsideScreen
    preset="scroll"
    safeArea
    statusBar="light-content"
    Backdrop={FullScreenMessageBackdrop}
    style={{ padding: spacing.screenPadding, gap: spacing.contentMarginSm }}
  >
    <Text
      role="heading"
      tx="error-screen.sorry"
      variant="displaySm"
      color="textLight"
      textAlign="center"
      textTransform="uppercase"
    />
    <Text tx="error-screen.friendly-error-message" variant="titleMd" color="textLight" textAlign="center" />
    <Text aria-hidden text="¯\_(ツ)_/¯" variant="titleMd" color="textLight" textAlign="center" />
    <Box
      borderRadius="xs"
      maxHeight={MAX_ERROR_HEIGHT}
      overflow="hidden"
      style={{ backgroundColor: "black" }}
    >
      <ScrollView contentContainerStyle={{ padding: spacing.containerPaddingSm }}>
        <Text selectable text={String(error)} variant="bodySm" color="textLight" />
      </ScrollView>
    </Box>
    <Diagnostics />
    <Button variant="light" tx="error-screen.reset-error:button-text" onPress={onReset} />
  </OutsideScreen>
)
