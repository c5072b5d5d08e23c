/*
 * Tells why a screen's code is absent and offers the way out that fits the fault. On a connection
 * fault the button calls the `retry` that was handed in, on other faults it calls
 * `codeLoading.renew`, and during "renewing" there is only the text, with nothing to press. A
 * button for leaving appears where navigation can go back.
 */
import { NavigationContext } from "@react-navigation/native"
import { useContext } from "react"
import { Box } from "@/components/box/Box"
import { LeaveButton } from "@/components/header/LeaveButton"
import { useDetailHeaderDimensions } from "@/components/header/useDetailHeaderDimensions"
import { Pressable } from "@/components/pressable/Pressable"
import { Text } from "@/components/text/Text"
import { codeLoading } from "@/platform/codeLoading/codeLoading"
import type { CodeFault } from "@/platform/codeLoading/contract"
import { faultTexts } from "@/platform/codeLoading/faultTexts"

type MissingScreenProps = { fault: CodeFault; retry: () => void }

/** Stands in for a screen whose code couldn't be loaded. */
export const MissingScreen = ({ fault, retry }: MissingScreenProps) => {
  const header = useDetailHeaderDimensions({})
  // The context is read directly because `useNavigation` throws where there is no navigation
  // around it. Here that case gives undefined, and the leave button is left out.
  const canGoBack = useContext(NavigationContext)?.canGoBack()
  return (
    <Box flex={1} backgroundColor="background">
      <Box paddingHorizontal="screenPadding" alignItems="flex-start" style={header}>
        {canGoBack && <LeaveButton />}
      </Box>
      <Box flex={1} alignItems="center" justifyContent="center" gap="contentMarginSm" padding="screenPadding">
        <Text role="alert" textAlign="center" tx={faultTexts[fault]} />
        {fault !== "renewing" && (
          <Pressable
            padding="containerPaddingMd"
            onPress={fault === "connection" ? retry : codeLoading.renew}
          >
            <Text
              variant="bodyMdBold"
              color="accentPrimary"
              tx={fault === "connection" ? "button.retry" : "late-code.renew:button-text"}
            />
          </Pressable>
        )}
      </Box>
    </Box>
  )
}
