/*
 * Wraps its children in a screen that scrolls clear of the keyboard, with an alert above them. The
 * caller passes the status and the error text.
 */
import { StyleSheet } from "react-native"
import { Alert, Box, Screen } from "@/components/ComponentsIndex"
import type { AlertProps } from "@/components/alert/Alert"
import type { ScreenProps } from "@/components/screen/Screen"
import { KeyboardAwareScroller } from "@/platform/keyboard/KeyboardAwareScroller"

/**
 * The status is made optional, and "idle" stands in for it.
 */
export type OnboardingScreenProps = ScreenProps &
  Pick<AlertProps, "txOnError" | "textOnError"> & { status?: AlertProps["status"] }

/** The frame of the signed-out screens: what went wrong at the top, and all of it clear of the keyboard. */
export const OnboardingScreen = ({
  status = "idle",
  txOnError,
  textOnError,
  children,
  ...rest
}: OnboardingScreenProps) => {
  // An error without a text doesn't count as a banner. The flag only picks the padding above the
  // children, as the alert brings a margin of its own.
  const hasBanner = status === "error" && Boolean(txOnError || textOnError)
  return (
    <Screen {...rest}>
      <KeyboardAwareScroller
        bounces={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <Alert {...{ status, txOnError, textOnError }} marginTop="huge" marginHorizontal="ml" />
        <Box flex={1} paddingHorizontal="xl" paddingTop={hasBanner ? "xxl" : "gargantuan"}>
          {children}
        </Box>
      </KeyboardAwareScroller>
    </Screen>
  )
}

/**
 * Lets short content fill the screen's height and longer content grow beyond it and scroll.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1 } })
