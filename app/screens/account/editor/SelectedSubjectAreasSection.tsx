import { useNavigation } from "@react-navigation/native"
import { useFormContext, useFormState } from "react-hook-form"
import { observer } from "mobx-react-lite"
import { Badge, Box, DetailGroup, Pressable, Text } from "@/components/ComponentsIndex"
import { useFieldError } from "@/components/form/useFieldError"
import type { UserProfileFields } from "@/modules/account/UserProfileFormProvider"
import { SubjectAreaError } from "@/modules/zyr-node/subject-area-list/SubjectAreaError"
import { useSelectedSubjectAreas } from "./useSelectedSubjectAreas"

const SHOWN_COUNT = 5

/** The first few of the chosen subject areas, and the way to all of them. */
export const SelectedSubjectAreasSection = observer(() => {
  const navigation = useNavigation()
  const { setValue } = useFormContext<UserProfileFields>()
  const { isSubmitted } = useFormState()
  const error = useFieldError("subjectAreas")
  const subjectAreas = useSelectedSubjectAreas()
  const hiddenCount = subjectAreas.length - SHOWN_COUNT

  const viewAll = () => navigation.navigate("profileEditorStack", { screen: "subjectAreaSelect" })
  const remove = (key: string) =>
    setValue(`subjectAreas.${key}`, false, { shouldValidate: isSubmitted, shouldDirty: true })

  return (
    // The link within is what the keyboard and screen readers find.
    <Pressable accessible={false} role={undefined} tabIndex={-1} hitSlop={20} onPress={viewAll}>
      <DetailGroup
        titleTx="subject-area-select.header-text"
        RightElement={<DetailGroup.ViewAll onPress={viewAll} />}
        gap="relatedContentMarginLg"
        paddingTop="relatedContentMargin"
      >
        <Text tx="subject-area-select.info-text" variant="bodySm" color="textSecondary" />
        {subjectAreas.length > 0 ? (
          <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="relatedContentMargin">
            {subjectAreas.slice(0, SHOWN_COUNT).map(({ key, name }) => (
              <Badge key={key} variant="tertiary" label={name} onDelete={() => remove(key)} />
            ))}
            {hiddenCount > 0 && <Text text={`+${hiddenCount}`} variant="bodySm" color="textSecondary" />}
          </Box>
        ) : (
          <Text tx="subject-area-select.empty-state" variant="bodyMdItalic" textAlign="center" />
        )}
        <SubjectAreaError message={error} />
      </DetailGroup>
    </Pressable>
  )
})
