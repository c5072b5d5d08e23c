/*
 * Lays out a modal screen with a send button in the header, a message field and whatever children
 * the caller adds. The form comes from the caller and is shared through `FormProvider`, so
 * children can read and set its other fields. A press on the button goes through `send`, which
 * lets one submission run at a time, then through the form's validation to `submit`. That calls
 * `onSubmit` and either leaves the screen or shows an error and keeps what was written.
 */
import { type PropsWithChildren, useRef, useState } from "react"
import { type FieldValues, FormProvider, type UseFormReturn } from "react-hook-form"
import { StyleSheet } from "react-native"
import {
  CoverImageHeaderActions,
  ErrorToaster,
  FormField,
  HeaderBar,
  Text,
} from "@/components/ComponentsIndex"
import { useDetailHeaderDimensions } from "@/components/header/useDetailHeaderDimensions"
import { useOpenChange } from "@/hooks/useOpenChange"
import { translate, type TxKeyPath } from "@/i18n/I18nIndex"
import type { RequestOutcome } from "@/models/helpers/status"
import { KeyboardAwareScroller } from "@/platform/keyboard/KeyboardAwareScroller"
import { HEADER_HEIGHT, spacing } from "@/theme/ThemeIndex"
import { useLeave } from "@/utils/navigation/useLeave"

const FIELD_HEIGHT = 200

/** The editor closes once this has ended, unless it was with an "error". */
type SubmitMessage<Values> = (values: Values) => void | Promise<RequestOutcome | undefined>

export type MessageHandlers<Values> = {
  /** Learns each change of the text. */
  onChange?: (message: string) => void
  onSubmit: SubmitMessage<Values>
}

/**
 * `Fields` is what the form holds while it is edited, `Values` what validation makes of it.
 * `onSubmit` gets the latter, for example a trimmed message.
 */
type MessageEditorProps<Fields extends FieldValues, Values> = PropsWithChildren<
  {
    form: UseFormReturn<Fields, unknown, Values>
    /** Stands above the field. */
    infoTx?: TxKeyPath
    labelTx: TxKeyPath
    maxLength: number
  } & MessageHandlers<Values>
>

/** A screen's form around a field named `message`. */
export const MessageEditor = <Fields extends FieldValues, Values>({
  form,
  infoTx,
  labelTx,
  maxLength,
  onChange,
  onSubmit,
  children,
}: MessageEditorProps<Fields, Values>) => {
  const { paddingTop } = useDetailHeaderDimensions({ modal: true })
  const leave = useLeave()
  const [hasFailed, setHasFailed] = useState(false)

  // Reached with valid values only. An `onSubmit` that returns nothing counts as a success, so the
  // editor closes after it. The old error is taken down first, so that a second failure shows
  // anew.
  const submit = async (values: Values) => {
    setHasFailed(false)
    if ((await onSubmit(values)) === "error") setHasFailed(true)
    else leave()
  }
  // A ref, as a state would change with the next render, too late for a second press that comes
  // before it.
  const isSending = useRef(false)
  const send = async () => {
    // The form would take the end of a second press for that of the first.
    if (isSending.current) return
    // `handleSubmit` also resolves when validation refuses the values, without calling `submit`.
    // The flag is thus released for another try after the text has been corrected.
    isSending.current = true
    await form.handleSubmit(submit)()
    isSending.current = false
  }
  // Both are read during render because react-hook-form tracks which parts of `formState` are used
  // and re-renders for those.
  const { isDirty, isSubmitting } = form.formState
  useOpenChange(isDirty)

  return (
    <FormProvider {...form}>
      <HeaderBar
        modal
        height={HEADER_HEIGHT}
        style={{ marginTop: paddingTop }}
        ActionsComponent={
          <CoverImageHeaderActions
            actions={{
              items: [
                {
                  icon: "paper-airplane",
                  loading: isSubmitting,
                  onPress: () => void send(),
                },
              ],
            }}
          />
        }
      />
      <KeyboardAwareScroller
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        {infoTx && <Text tx={infoTx} variant="bodyMd" marginBottom="contentMarginMd" />}
        <FormField
          name="message"
          multiline
          autoFocus
          {...{ labelTx, maxLength }}
          buttonHeight={FIELD_HEIGHT}
          marginBottom="contentMarginMd"
          disabled={isSubmitting}
          onChangeText={onChange}
        />
        {children}
      </KeyboardAwareScroller>
      <ErrorToaster
        errorMessage={hasFailed ? translate("error.generic") : null}
        onDismiss={() => setHasFailed(false)}
      />
    </FormProvider>
  )
}

/**
 * `flexGrow` lets the content fill the scroller when it is shorter than that.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1, padding: spacing.screenPadding } })
