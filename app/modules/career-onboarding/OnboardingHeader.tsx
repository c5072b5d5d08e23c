/*
 * Offers a button that leads to the subject area selection, and puts a spinner in place of the
 * whole prompt while the account is being updated. A flag in the onboarding context lays a
 * highlight frame over the prompt. When the frame has run its time it calls back, and the flag is
 * reset here.
 */
import { useNavigation } from "@react-navigation/native"
import { observer } from "mobx-react-lite"
import { Box, Button, SafeAreaBox, Spinner, Text } from "@/components/ComponentsIndex"
import type { BoxProps } from "@/components/box/Box"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { HEADER_HEIGHT_WITH_PADDING } from "@/theme/ThemeIndex"
import { logger } from "@/utils/logger/LoggerIndex"
import { useCareerOnboardingContext } from "./CareerOnboardingContext"
import { HighlightFrame } from "./HighlightFrame"

/** Asks a student without subject areas for them, since the server finds companies and jobs by those. */
export const OnboardingHeader = observer((props: Omit<BoxProps, "children">) => {
  const { account } = useStores().accountService
  const { highlightOnboardingHeader, setHighlightOnboardingHeader } = useCareerOnboardingContext()
  const navigation = useNavigation()

  const selectSubjectAreas = () => {
    navigation.navigate("profileEditorStack", { screen: "subjectAreaSelect", params: { canSubmit: true } })
    logger.recordUserAction("open_subject_area_select__career")
  }

  // During an update the button is gone, so the selection can't be opened again from here. Without
  // an account the status is undefined, and the prompt is shown.
  if (account?.updateStatus === "pending") {
    return (
      <SafeAreaBox edges={["top"]} {...props}>
        <Spinner height={HEADER_HEIGHT_WITH_PADDING} />
      </SafeAreaBox>
    )
  }
  // The frame is mounted only while the flag is set. Resetting the flag unmounts it, so the next
  // highlight starts again at full strength.
  return (
    <SafeAreaBox edges={["top"]} {...props}>
      <Box paddingHorizontal="screenPadding" paddingBottom="screenPadding">
        <Text
          role="heading"
          tx="career.onboarding.header-title"
          variant="titleMd"
          marginTop="ms"
          marginBottom="xs"
        />
        <Text tx="career.onboarding.header-instructions" variant="bodyMd" marginBottom="ms" />
        <Button text="Add your subject" onPress={selectSubjectAreas} />
        {highlightOnboardingHeader && <HighlightFrame onEnd={() => setHighlightOnboardingHeader(false)} />}
      </Box>
    </SafeAreaBox>
  )
})
