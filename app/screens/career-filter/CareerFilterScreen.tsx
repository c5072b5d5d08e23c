import { ScrollView, StyleSheet } from "react-native"
import { Box, DetailHeader, Screen, Text } from "@/components/ComponentsIndex"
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

type CareerFilterScreenProps = { route: { params: CareerFilterStackParamList["careerFilter"] } }

/** Edits which companies and jobs the student is shown. Closing it without applying drops all changes. */
export const CareerFilterScreen = ({ route }: CareerFilterScreenProps) => (
  <Screen>
    <DetailHeader modal removeBorder headerTx="career.filter.header-text" />
    <ScrollView contentContainerStyle={styles.content}>
      <Box gap="relatedContentMarginLg">
        <Text tx="career.filter.info-text" color="textSecondary" />
        <ProfileGroup />
      </Box>
      <Box gap="relatedContentMarginLg">
        <ResetLink />
        <SearchAreaGroup />
      </Box>
      <EmploymentTypeGroup />
      <WorkModelGroup />
      <EmployeeCountGroup />
      <SelectedIndustriesSection />
      <SelectedPerksSection />
    </ScrollView>
    <CareerFilterButtonStack context={route.params.context} />
  </Screen>
)

const styles = StyleSheet.create({
  content: {
    gap: spacing.contentMarginLg,
    paddingHorizontal: spacing.screenPadding,
    paddingBottom: spacing.scrollPaddingVertical,
  },
})
