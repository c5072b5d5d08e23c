/*
 * Shows the fields that fit the membership's source and submits them. useAddMembershipForm
 * supplies the form, and FormProvider hands it to the fields further down. The outcome doesn't
 * come back through the form but through addMembershipStatus on the membership type, which
 * outlives this screen. That is why the error is reset when the screen is removed.
 */
import { StyleSheet } from "react-native"
import { FormProvider } from "react-hook-form"
import { observer } from "mobx-react-lite"
import { Alert, ButtonStack } from "@/components/ComponentsIndex"
import type { MembershipType } from "@/models/membership/MembershipTypeModel"
import { KeyboardAwareScroller } from "@/platform/keyboard/KeyboardAwareScroller"
import { spacing } from "@/theme/ThemeIndex"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"
import { syncForms } from "./syncForms"
import { useAddMembershipForm } from "./useAddMembershipForm"

export const AddMembershipContent = observer(({ membershipType }: { membershipType: MembershipType }) => {
  const { source, addMembershipStatus, resetAddMembershipError } = membershipType
  const { form, submit } = useAddMembershipForm(membershipType)
  useNavigationEvents("remove", () => resetAddMembershipError())
  // syncForms has no entry for "kivo", so that source gets no fields.
  const SyncForm = source === "kivo" ? undefined : syncForms[source]
  // The status may be that of an earlier visit.
  const isSent = form.formState.isSubmitSuccessful

  // isSubmitSuccessful says that the values were valid and the submit handler ran through. It
  // doesn't tell how the request went, so the alert takes that from addMembershipStatus.
  return (
    <FormProvider {...form}>
      <KeyboardAwareScroller
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <Alert
          status={isSent ? addMembershipStatus : "idle"}
          txOnDone="add-membership-screen.success"
          marginBottom="contentMarginMd"
        />
        {SyncForm && <SyncForm membershipType={membershipType} />}
      </KeyboardAwareScroller>
      <ButtonStack
        primaryCta={{
          tx: "add-membership-screen.connect-membership:button-text",
          loading: addMembershipStatus === "pending",
          onPress: () => void submit(),
        }}
      />
    </FormProvider>
  )
})

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    paddingHorizontal: spacing.screenPadding,
    paddingVertical: spacing.scrollPaddingVertical,
  },
})
