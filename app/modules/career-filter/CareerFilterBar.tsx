import { ScrollView, StyleSheet } from "react-native"
import { useNavigation } from "@react-navigation/native"
import { observer } from "mobx-react-lite"
import { Badge, Box, IconButton, Pressable, Spinner } from "@/components/ComponentsIndex"
import { useData } from "@/hooks/data/DataHooksIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { EXTENSION_HEIGHT, SEPARATOR_WIDTH } from "@/theme/ThemeIndex"
import type { CareerFilterStackParamList } from "@/utils/navigation/routes"
import { SubjectAreaCountBadge } from "./SubjectAreaCountBadge"

/** Sums up the career filter above the companies or the jobs, and opens it. */
export const CareerFilterBar = observer(({ context }: CareerFilterStackParamList["careerFilter"]) => {
  const { key, dirtyFieldLabels, getFilter, getFilterStatus, hasSelections } = useStores().careerFilter
  const navigation = useNavigation()
  useData({ fetcher: getFilter, disableRefreshOnFocus: true })

  const isLoaded = key !== undefined
  const openFilter = () =>
    navigation.navigate("careerFilterStack", { screen: "careerFilter", params: { context } })

  return (
    <Box
      flexDirection="row"
      alignItems="center"
      height={EXTENSION_HEIGHT}
      gap="relatedContentMargin"
      paddingStart="screenPadding"
      backgroundColor="background"
      borderBottomWidth={SEPARATOR_WIDTH}
      borderBottomColor="separator"
    >
      {!isLoaded && getFilterStatus === "pending" ? (
        <Spinner flex={1} />
      ) : (
        <>
          <IconButton name="funnel" toggled={isLoaded && hasSelections} hitSlop={14} onPress={openFilter} />
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            style={styles.badges}
            contentContainerStyle={styles.content}
          >
            {isLoaded && (
              <Pressable
                flexGrow={1}
                flexDirection="row"
                alignItems="center"
                gap="relatedContentMargin"
                paddingEnd="screenPadding"
                onPress={openFilter}
              >
                {dirtyFieldLabels.map((label) => (
                  <Badge key={label} variant="tertiary" label={label} />
                ))}
                <SubjectAreaCountBadge />
              </Pressable>
            )}
          </ScrollView>
        </>
      )}
    </Box>
  )
})

const styles = StyleSheet.create({ badges: { height: "100%" }, content: { flexGrow: 1 } })
