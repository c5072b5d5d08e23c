/*
 * Asks whether the student wants to see the career intro. Accepting changes the status in the UI
 * store, upon which the parent puts the slides in this component's place. Skipping goes back, and
 * the parent's removal handler does the rest.
 */
import { useNavigation } from "@react-navigation/native"
import { ScrollView, StyleSheet } from "react-native"
import { ButtonStack, Icon, Text } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { spacing, WINDOW_HEIGHT } from "@/theme/ThemeIndex"
import { useIntroRecord } from "./useIntroRecord"

/**
 * A quarter of the window's height, capped at 196: a window of 600 gives 150, one of 800 would
 * give 200 and gets 196.
 */
const ICON_SIZE = Math.min(196, WINDOW_HEIGHT / 4)

export const OnboardingPrompt = () => {
  const { uiStore } = useStores()
  const navigation = useNavigation()
  const record = useIntroRecord()

  // The status comes first because the record reads it at the moment of the call. The other way
  // round, the press would be recorded with the status from before.
  const showSlides = () => {
    uiStore.setProp("careerOnboardingStatus", "active")
    record({ element: "btn", action: "opn" })
  }
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <Icon name="briefcase" solid size={ICON_SIZE} color="accentPrimary" />
        <Text
          role="heading"
          tx="career.intro.prompt.title"
          variant="titleMd"
          color="appOnboardingTitle"
          textAlign="center"
          marginTop="huge"
          marginBottom="relatedContentMargin"
        />
        <Text tx="career.intro.prompt.description" variant="bodyMd" textAlign="center" />
      </ScrollView>
      <ButtonStack
        backgroundColor="appOnboardingBackground"
        removeSeparator
        extendsToBottomEdge={false}
        buttons={[
          { tx: "career.intro.prompt.explore-features:button-text", onPress: showSlides },
          { tx: "career.intro.prompt.skip-intro", variant: "tertiary", onPress: () => navigation.goBack() },
        ]}
      />
    </>
  )
}

/**
 * With flexGrow the content fills the scroll view and is centred while it is short, yet can still
 * grow past it and scroll with large text.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    marginHorizontal: spacing.containerPaddingLg,
  },
})
