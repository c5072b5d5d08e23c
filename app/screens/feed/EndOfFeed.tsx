/*
 * Closes a feed that has been read to its end with links to places where there is more to follow.
 */
import { observer } from "mobx-react-lite"
import { useNavigation } from "@react-navigation/native"
import { Box, PressableText, Text } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"

/**
 * A minimum and not a fixed height, so larger text can still stretch the box.
 */
const MIN_HEIGHT = 250

/** Invites the student to follow more. */
export const EndOfFeed = observer(() => {
  // Nested targets go from the outside in: bottomTabs, careerStack, careerExplorer, then
  // companiesTab. With pop, a careerExplorer that is already in the stack is returned to, where
  // otherwise another would be put on top.
  const navigation = useNavigation()
  // Without an account the career link is left out, just as when career is disabled.
  const { account } = useStores().accountService

  return (
    <Box
      minHeight={MIN_HEIGHT}
      alignItems="center"
      justifyContent="center"
      gap="contentMarginSm"
      padding="screenPadding"
      backgroundColor="feedModuleBackground"
    >
      <Text role="heading" tx="home-feed-screen.more-content-cta.title" variant="bodyLgBold" />
      <Text tx="home-feed-screen.more-content-cta.description" variant="bodySm" textAlign="center" />
      <PressableText
        tx="home-feed-screen.more-content-cta.explore-your-campus"
        onPress={() => navigation.navigate("departmentExplorer", { screen: "forYou" })}
      />
      {account?.hasCareerEnabled && (
        <PressableText
          tx="home-feed-screen.more-content-cta.explore-kivo-career"
          onPress={() =>
            navigation.navigate("bottomTabs", {
              screen: "careerStack",
              params: { screen: "careerExplorer", pop: true, params: { screen: "companiesTab" } },
            })
          }
        />
      )}
    </Box>
  )
})
