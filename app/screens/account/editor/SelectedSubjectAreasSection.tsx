/*
 * Shows the subject areas chosen so far as badges, or a text when there are none, with the field's
 * error beneath in either case. Pressing the section or its view-all button opens the screen where
 * they are chosen. Nothing is changed in the form here.
 */
import { useNavigation } from "@react-navigation/native"
import { observer } from "mobx-react-lite"
import { Box, DetailGroup, Text } from "@/components/ComponentsIndex"
import { SelectedBadges } from "@/components/checkbox/SelectedBadges"
import { useFieldError } from "@/components/form/useFieldError"
import type { PressableProps } from "@/components/pressable/Pressable"
import { PressableArea } from "@/components/pressable/PressableArea"
import { SubjectAreaError } from "@/modules/zyr-node/subject-area-list/SubjectAreaError"
import { useSelectedSubjectAreas } from "./useSelectedSubjectAreas"

/** The first few of the chosen subject areas, and the way to all of them. */
export const SelectedSubjectAreasSection = observer((props: Pick<PressableProps, "onLayout">) => {
  const navigation = useNavigation()
  const error = useFieldError("subjectAreas")
  const subjectAreas = useSelectedSubjectAreas()
  // The target lies in a nested navigator, so the stack is named first and its screen in the
  // parameters. No `canSubmit` is passed along.
  const viewAll = () => navigation.navigate("profileEditorStack", { screen: "subjectAreaSelect" })

  // The props are spread on the outermost element, so that `onLayout` measures the whole section
  // at its place in the scroller and not something within it.
  return (
    <PressableArea hitSlop={20} onPress={viewAll} {...props}>
      <DetailGroup
        titleTx="subject-area-select.header-text"
        RightElement={<DetailGroup.ViewAll onPress={viewAll} />}
        gap="relatedContentMarginLg"
        paddingTop="relatedContentMargin"
      >
        <Text tx="subject-area-select.info-text" variant="bodySm" color="textSecondary" />
        {subjectAreas.length > 0 ? (
          <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="relatedContentMargin">
            <SelectedBadges
              name="subjectAreas"
              selected={subjectAreas.map(({ key, name }) => ({ key, label: name }))}
            />
          </Box>
        ) : (
          <Text tx="subject-area-select.empty-state" variant="bodyMdItalic" textAlign="center" />
        )}
        <SubjectAreaError message={error} />
      </DetailGroup>
    </PressableArea>
  )
})
