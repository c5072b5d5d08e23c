/*
 * Shows a bordered box with up to two badges, one for the student's subject areas and one for the
 * study level, above a hint and a link to the profile editor. Everything is read from the
 * account's workspace and nothing here touches the filter form. A change is therefore made in the
 * profile editor and comes back through the store, which the observer follows.
 */
import { useNavigation } from "@react-navigation/native"
import { observer } from "mobx-react-lite"
import { Badge, Box, PressableText, Text } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"

const texts = "career.filter.profile-group"

/** What the server matches companies and jobs with besides the filter. */
export const ProfileGroup = observer(() => {
  const workspace = useStores().accountService.account?.studentAppWorkspace
  const navigation = useNavigation()
  // Stays below the hooks, as React needs the same hooks in the same order on every render.
  if (!workspace) return null

  const { studyLevelLabel, subjectAreaList } = workspace
  // Only the first area is named and the rest are counted: three areas give the first name and "
  // +2", a single one gets no suffix. With an empty list subjectArea is undefined and its badge is
  // left out.
  const [subjectArea, ...others] = subjectAreaList
  const more = others.length > 0 ? ` +${others.length}` : ""

  return (
    <Box
      alignItems="flex-start"
      gap="relatedContentMargin"
      padding="containerPaddingSm"
      borderWidth={1}
      borderColor="separator"
      borderRadius="s"
    >
      {subjectArea && (
        <Badge
          variant="tertiary"
          label={translate(`${texts}.subject-areas:badge-label`, { subjectArea: subjectArea.name }) + more}
        />
      )}
      {studyLevelLabel !== "" && (
        <Badge
          variant="tertiary"
          labelTx={`${texts}.study-level:badge-label`}
          labelTxOptions={{ studyLevel: studyLevelLabel }}
        />
      )}
      <Text tx={`${texts}.info-text`} variant="bodySm" color="textSecondary" />
      <PressableText
        tx={`${texts}.update-profile:link-text`}
        onPress={() => navigation.navigate("profileEditorStack", { screen: "profileEditor" })}
      />
    </Box>
  )
})
