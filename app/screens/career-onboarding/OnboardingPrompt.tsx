import { useNavigation } from "@react-navigation/native"
import { Box, ButtonStack, Icon, Text } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useIntroRecord } from "./useIntroRecord"

const ICON_SIZE = 196

export const OnboardingPrompt = () => {
  const { uiStore } = useStores()
  const navigation = useNavigation()
  const record = useIntroRecord()

  const showSlides = () => {
    uiStore.setProp("careerOnboardingStatus", "active")
    record({ element: "btn", action: "opn" })
  }
  return (
    <>
      <Box flex={1} alignItems="center" justifyContent="center" marginHorizontal="containerPaddingLg">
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
      </Box>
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
