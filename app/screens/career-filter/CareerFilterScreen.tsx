/*
 * Lays out the career filter as one scrolling page, with the apply button below it and outside the
 * scrolling. The button takes the form from context, so the screen has to be rendered within a
 * form provider. When the form is invalid, its errors go from the button to the hook that also has
 * the scroller and the layout of the sections.
 */
import { ScrollView, StyleSheet } from "react-native"
import { Box, DetailHeader, Screen, Text } from "@/components/ComponentsIndex"
import { useFailingSection } from "@/components/form/useFailingSection"
import type { CareerFilterForm } from "@/models/career-filter/filterFormToFormSnapshot"
import { spacing } from "@/theme/ThemeIndex"
import type { CareerFilterStackParamList } from "@/utils/navigation/routes"
import { CareerFilterButtonStack } from "./CareerFilterButtonStack"
import { EmployeeCountGroup } from "./EmployeeCountGroup"
import { EmploymentTypeGroup } from "./EmploymentTypeGroup"
import { ProfileGroup } from "./ProfileGroup"
import { ResetLink } from "./ResetLink"
import { SearchAreaGroup } from "./SearchAreaGroup"
import { SelectedIndustriesSection } from "./SelectedIndustriesSection"
import { SelectedPerksSection } from "./SelectedPerksSection"
import { WorkModelGroup } from "./WorkModelGroup"

/**
 * Each name is both the React key and what the section's layout is registered under, so it has to
 * be the form field that the section edits. The const assertion keeps the names as literals.
 */
const sections = [
  ["employmentTypes", EmploymentTypeGroup],
  ["workModels", WorkModelGroup],
  ["employeeCounts", EmployeeCountGroup],
  ["industries", SelectedIndustriesSection],
  ["perkKeys", SelectedPerksSection],
] as const

type CareerFilterScreenProps = { route: { params: CareerFilterStackParamList["careerFilter"] } }

/** Edits which companies and jobs the student is shown. Closing it without applying drops all changes. */
export const CareerFilterScreen = ({ route }: CareerFilterScreenProps) => {
  // The wrapping boxes are direct children of the scroll content, so the y in their layout events
  // is an offset within it. Another wrapper in between would change that.
  const { scroller, holds, show } = useFailingSection<CareerFilterForm>()
  return (
    <Screen>
      <DetailHeader modal removeBorder headerTx="career.filter.header-text" />
      <ScrollView ref={scroller} contentContainerStyle={styles.content}>
        <Box gap="relatedContentMarginLg">
          <Text tx="career.filter.info-text" color="textSecondary" />
          <ProfileGroup />
        </Box>
        <Box gap="relatedContentMarginLg">
          <ResetLink />
          <SearchAreaGroup />
        </Box>
        {sections.map(([field, Section]) => (
          <Box key={field} onLayout={holds(field)}>
            <Section />
          </Box>
        ))}
      </ScrollView>
      <CareerFilterButtonStack context={route.params.context} onInvalid={show} />
    </Screen>
  )
}

const styles = StyleSheet.create({
  content: {
    gap: spacing.contentMarginLg,
    paddingHorizontal: spacing.screenPadding,
    paddingBottom: spacing.scrollPaddingVertical,
  },
})
