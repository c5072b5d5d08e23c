/*
 * Lets the student pick a place of study level by level, with a side exit for department
 * administrators. `ZyrNodeSelectors` writes each choice to the form and to the onboarding store,
 * and `SetZyrNodeNextButton` reads from the store whether the end of the tree is reached.
 * `useNonStudentAnswers` watches the same store and fills in the pages that some people skip. The
 * hook and the selectors use the form context, so this page has to be rendered within a
 * `FormProvider`.
 */
import { useNavigation } from "@react-navigation/native"
import { useEffect, useRef } from "react"
import { ScrollView, StyleSheet } from "react-native"
import { observer } from "mobx-react-lite"
import { Box, Button, Text } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { BackButton, SignUpHeader } from "@/modules/ModulesIndex"
import { flexStyles, spacing } from "@/theme/ThemeIndex"
import type { StepProps } from "../pager/StepProps"
import { useStepInsets } from "../pager/useStepInsets"
import { useGoToLandingPage } from "../useGoToLandingPage"
import { SetZyrNodeNextButton } from "./SetZyrNodeNextButton"
import { useNonStudentAnswers } from "./useNonStudentAnswers"
import { ZyrNodeSelectors } from "./ZyrNodeSelectors"

/** Where the student studies, found by going down the organisation tree. */
export const SetZyrNode = observer(({ scroll, step, studentAppDataForm }: StepProps) => {
  const { rootNode } = useStores()
  const navigation = useNavigation()
  const goToLandingPage = useGoToLandingPage()
  const insets = useStepInsets()
  // Gives `onContentSizeChange` a handle on the scroll view, so that a newly added select or
  // button is brought into view.
  const scroller = useRef<ScrollView>(null)
  useNonStudentAnswers()
  // The first select needs the children of the root. Children of deeper nodes are fetched as their
  // parent is chosen, so this effect deals with the top level alone, and asks the node first
  // whether a fetch is called for.
  useEffect(() => {
    if (rootNode.shouldGetChildren) void rootNode.getChildren()
  }, [rootNode])

  return (
    <Box flex={1} paddingHorizontal="screenPadding" style={insets}>
      <BackButton onPress={studentAppDataForm ? () => scroll(step - 2) : goToLandingPage} />
      <SignUpHeader
        title="onboarding.set-academics.title-step-1"
        order={step}
        studentAppDataForm={studentAppDataForm}
      />
      <ScrollView
        ref={scroller}
        bounces={false}
        // On a small phone each choice would push what comes next out of sight.
        onContentSizeChange={() => scroller.current?.scrollToEnd()}
        style={flexStyles.flex}
        contentContainerStyle={styles.selects}
      >
        <ZyrNodeSelectors />
        <SetZyrNodeNextButton {...{ scroll, step }} />
      </ScrollView>
      <Text
        tx="department-user-info.is-user-department-administrator:question-before-cta"
        variant="bodySm"
        color="textSecondary"
        textAlign="center"
        marginVertical="relatedContentMargin"
      />
      <Button
        tx="department-user-info.go-to:button-text"
        variant="secondary"
        onPress={() => navigation.navigate("departmentUserInfoScreen")}
      />
    </Box>
  )
})

/**
 * The padding below keeps the Next button clear of the lower edge when the view is scrolled to its
 * end.
 */
const styles = StyleSheet.create({
  selects: { gap: spacing.contentMarginMd, paddingBottom: spacing.contentMarginMd },
})
