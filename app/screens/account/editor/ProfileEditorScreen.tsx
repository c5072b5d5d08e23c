/*
 * Lays out the sections of the profile form in one scroller, with the save button beneath it. The
 * form itself isn't created here: the button stack takes it from the form context, so the screen
 * has to be rendered inside a form provider. Each section tells `holds` which fields it contains,
 * and when saving finds invalid fields, the button stack passes the errors to `show`.
 */
import { useRef } from "react"
import { StyleSheet } from "react-native"
import {
  DetailGroup,
  DetailHeader,
  FormField,
  type InputHandle,
  Screen,
  Text,
} from "@/components/ComponentsIndex"
import { useFailingSection } from "@/components/form/useFailingSection"
import { SemesterPicker, StudyLevelSelect } from "@/modules/ModulesIndex"
import type { UserProfileFields } from "@/modules/account/UserProfileFormProvider"
import { ACCOUNT_FOOD_PREFERENCES_MAX_LENGTH } from "@/modules/account/accountLimits"
import { KeyboardAwareScroller } from "@/platform/keyboard/KeyboardAwareScroller"
import { spacing } from "@/theme/ThemeIndex"
import { PersonalInfoFields } from "./PersonalInfoFields"
import { ProfileEditorButtonStack } from "./ProfileEditorButtonStack"
import { SelectedSubjectAreasSection } from "./SelectedSubjectAreasSection"
import { UpdateZyrNode } from "./UpdateZyrNode"

/** What the student tells of themself. Closing it without saving drops all changes. */
export const ProfileEditorScreen = () => {
  // The focus jumps here from the bio, past the sections between them, which are filled in by
  // selecting and not by typing.
  const foodPreferences = useRef<InputHandle>(null)
  // The three belong together: `scroller` goes to the scrolling view, `holds` to each section's
  // `onLayout`, and `show` to the button stack. A field that is added to a section belongs in that
  // section's `holds` too.
  const { scroller, holds, show } = useFailingSection<UserProfileFields>()
  // The sections are direct children of the scroller because `onLayout` reports a position
  // relative to the parent. With "handled", a tap on a control works while the keyboard is open,
  // instead of only closing it.
  return (
    <Screen>
      <DetailHeader modal headerTx="settings.user-details.header-text" />
      <KeyboardAwareScroller
        ref={scroller}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <DetailGroup
          titleTx="settings.user-details.personal-info:section-title"
          onLayout={holds("firstName", "lastName", "bio")}
          gap="contentMarginSm"
          paddingTop="containerPaddingMd"
        >
          <PersonalInfoFields onLeave={() => foodPreferences.current?.focus()} />
        </DetailGroup>
        <DetailGroup
          titleTx="settings.user-details.academic-info:section-title"
          onLayout={holds("studyLevel", "semester")}
          gap="contentMarginSm"
          paddingTop="containerPaddingMd"
        >
          <StudyLevelSelect />
          <SemesterPicker />
        </DetailGroup>
        <DetailGroup
          titleTx="settings.user-details.place-of-study:section-title"
          onLayout={holds("orgNodeKeys")}
          gap="contentMarginSm"
        >
          <Text
            tx="settings.user-details.place-of-study:section-description"
            variant="bodySm"
            color="textSecondary"
          />
          <UpdateZyrNode />
        </DetailGroup>
        <SelectedSubjectAreasSection onLayout={holds("subjectAreas")} />
        <DetailGroup
          titleTx="textfield-label.food-preferences"
          onLayout={holds("foodPreferences")}
          paddingTop="containerPaddingMd"
        >
          <FormField
            ref={foodPreferences}
            name="foodPreferences"
            labelTx="textfield-label.food-preferences"
            helperTx="textfield-placeholder.food-preferences"
            returnKeyType="done"
            maxLength={ACCOUNT_FOOD_PREFERENCES_MAX_LENGTH}
          />
        </DetailGroup>
      </KeyboardAwareScroller>
      <ProfileEditorButtonStack onInvalid={show} />
    </Screen>
  )
}

/**
 * `flexGrow` lets short content fill the height of the scroller, while longer content still grows
 * beyond it and scrolls.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    gap: spacing.contentMarginLg,
    paddingHorizontal: spacing.screenPadding,
    paddingVertical: spacing.scrollPaddingVertical,
  },
})
