import { Keyboard } from "react-native"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { FormProvider } from "react-hook-form"
import { observer } from "mobx-react-lite"
import { Button, Dialog, FormField, Text, Toaster } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import type { QuestionStore } from "@/models/activity/QuestionStoreModel"
import { QUESTION_MAX_LENGTH, useQuestionForm } from "./useQuestionForm"

type ActivityQuestionDialogProps = { questionStore: QuestionStore; onDismiss: () => void }

/** Asks an activity's organiser something. */
export const ActivityQuestionDialog = observer(
  ({ questionStore, onDismiss }: ActivityQuestionDialogProps) => {
    const { postQuestionStatus, resetStatus } = questionStore
    const { form, send } = useQuestionForm(questionStore, onDismiss)
    const { bottom } = useSafeAreaInsets()
    const hasFailed = postQuestionStatus === "error"

    const cancel = () => {
      onDismiss()
      resetStatus()
    }

    return (
      <FormProvider {...form}>
        <Dialog
          avoidKeyboard
          aria-label={translate("questions.post-question.dialog.title")}
          gap="contentMarginMd"
          onDismiss={cancel}
        >
          <Text
            role="heading"
            tx="questions.post-question.dialog.title"
            variant="bodyLgBold"
            textAlign="center"
          />
          <Text tx="questions.post-question.dialog.information" textAlign="center" />
          <FormField
            name="question"
            labelTx="questions.textfield-placeholder"
            maxLength={QUESTION_MAX_LENGTH}
            returnKeyType="done"
            onKeyPress={resetStatus}
            onSubmitEditing={Keyboard.dismiss}
          />
          <Button
            tx={hasFailed ? "button.retry" : "button.send"}
            trailingIcon="paper-airplane"
            loading={postQuestionStatus === "pending"}
            disabled={form.watch("question") === ""}
            onPress={() => void send()}
          />
          <Button tx="button.cancel" variant="tertiary" onPress={cancel} />
        </Dialog>
        {hasFailed && (
          <Toaster variant="alert" tx="error.generic:one-line" modalHost="root" bottomInset={bottom} />
        )}
      </FormProvider>
    )
  },
)
