/*
 * Shows the dialog for writing a question and joins two states: the form has the text and its
 * validation, the store has the progress of sending. `send` calls `onDismiss` itself after a
 * success, while a failure leaves the dialog open with the text in it.
 */
import { Keyboard } from "react-native"
import { FormProvider } from "react-hook-form"
import { observer } from "mobx-react-lite"
import { FormDialog, FormField } from "@/components/ComponentsIndex"
import type { QuestionStore } from "@/models/activity/QuestionStoreModel"
import { QUESTION_MAX_LENGTH, useQuestionForm } from "./useQuestionForm"

type ActivityQuestionDialogProps = { questionStore: QuestionStore; onDismiss: () => void }

/** Asks an activity's organiser something. */
export const ActivityQuestionDialog = observer(
  ({ questionStore, onDismiss }: ActivityQuestionDialogProps) => {
    const { postQuestionStatus, resetStatus } = questionStore
    const { form, send } = useQuestionForm(questionStore, onDismiss)

    const cancel = () => {
      onDismiss()
      // The status lives in the store and not in the dialog, so an error left there would show at
      // the next opening.
      resetStatus()
    }

    // Typing resets the status too, which takes the error away. Spaces alone enable the button,
    // but the schema trims them and refuses the question as empty.
    return (
      <FormProvider {...form}>
        <FormDialog
          titleTx="questions.post-question.dialog.title"
          messageTx="questions.post-question.dialog.information"
          submitButton={{
            tx: "button.send",
            trailingIcon: "paper-airplane",
            loading: postQuestionStatus === "pending",
            disabled: form.watch("question") === "",
            onPress: () => void send(),
          }}
          hasFailed={postQuestionStatus === "error"}
          onCancel={cancel}
        >
          <FormField
            name="question"
            labelTx="questions.textfield-placeholder"
            maxLength={QUESTION_MAX_LENGTH}
            returnKeyType="done"
            onKeyPress={resetStatus}
            onSubmitEditing={Keyboard.dismiss}
          />
        </FormDialog>
      </FormProvider>
    )
  },
)
