/*
 * Puts the support form on screen, with the addresses above it and a send button in the header.
 * useSupportForm owns the fields and the sending, while the settings store holds the status that
 * drives the button's spinner and both toasts. A press on the button validates: a refused form
 * scrolls to the top, where the errors are, and an accepted one goes to the store. The status is
 * reset when a field gets focus, a toast is dismissed or the screen is removed, so an old result
 * doesn't linger.
 */
import { useRef } from "react"
import { type ScrollView, StyleSheet, type TextInput } from "react-native"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { FormProvider } from "react-hook-form"
import { observer } from "mobx-react-lite"
import { Box, DetailHeader, ErrorToaster, Screen, Toaster } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useGrowingText } from "@/platform/growingText/useGrowingText"
import { KeyboardAwareScroller } from "@/platform/keyboard/KeyboardAwareScroller"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"
import { SupportAddresses } from "./SupportAddresses"
import { SupportFormInput } from "./SupportFormInput"
import { SupportFormInputContainer } from "./SupportFormInputContainer"
import { TITLE_MAX_LENGTH, useSupportForm } from "./useSupportForm"

export const SupportScreen = observer(() => {
  const { contactSupportStatus, mayHaveReachedSupport, resetContactSupportStatus } = useStores().settingsStore
  const { bottom } = useSafeAreaInsets()
  const scroller = useRef<ScrollView>(null)
  // The errors stand above the fields, of which a long one fills the screen.
  const { form, send } = useSupportForm(() => scroller.current?.scrollTo({ y: 0 }))
  // React Hook Form re-renders only for the parts of formState that were read while rendering, so
  // the errors have to be read here to appear and go.
  const { errors } = form.formState
  // Lets the title's next key move the focus to the message; blurOnSubmit keeps that key from
  // adding a line break to the multiline title.
  const message = useRef<TextInput>(null)
  // One for each field, so that they grow apart from each other. The props are spread last and so
  // win over any of the same name set on the field.
  const growingTitle = useGrowingText()
  const growingMessage = useGrowingText()
  useNavigationEvents("remove", () => resetContactSupportStatus())
  // Worked out on every render but shown only with the status "error". When the message may have
  // arrived despite the failure, the user reads that no answer came.
  const errorTx = mayHaveReachedSupport ? "settings.support.no-answer" : "error.generic"

  return (
    <Screen>
      <DetailHeader
        headerTx="settings.support.header-text"
        rightItem={{
          icon: "paper-airplane",
          loading: contactSupportStatus === "pending",
          onPress: () => void send(),
        }}
      />
      <Box flex={1} backgroundColor="backgroundActive">
        <KeyboardAwareScroller
          ref={scroller}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
        >
          <SupportAddresses />
          <FormProvider {...form}>
            <Box
              flexGrow={1}
              margin="screenPadding"
              padding="containerPaddingMd"
              gap="contentMarginMd"
              backgroundColor="background"
              borderRadius="l"
            >
              <SupportFormInputContainer
                labelTx="settings.support.message.title:textfield-label"
                error={errors.title?.message}
                maxLength={TITLE_MAX_LENGTH}
              >
                <SupportFormInput
                  name="title"
                  aria-label={translate("settings.support.message.title:textfield-label")}
                  placeholderTx="settings.support.message.title:textfield-placeholder"
                  multiline
                  maxLength={TITLE_MAX_LENGTH}
                  returnKeyType="next"
                  blurOnSubmit
                  onSubmitEditing={() => message.current?.focus()}
                  onFocus={resetContactSupportStatus}
                  {...growingTitle}
                />
              </SupportFormInputContainer>
              <SupportFormInputContainer
                labelTx="settings.support.message.body:textfield-label"
                error={errors.message?.message}
              >
                <SupportFormInput
                  ref={message}
                  name="message"
                  aria-label={translate("settings.support.message.body:textfield-label")}
                  placeholderTx="settings.support.message.body:textfield-placeholder"
                  multiline
                  onFocus={resetContactSupportStatus}
                  {...growingMessage}
                />
              </SupportFormInputContainer>
            </Box>
          </FormProvider>
        </KeyboardAwareScroller>
      </Box>
      {contactSupportStatus === "done" && (
        <Toaster tx="settings.support.success" bottomInset={bottom} onDismiss={resetContactSupportStatus} />
      )}
      <ErrorToaster
        errorMessage={contactSupportStatus === "error" ? translate(errorTx) : null}
        onDismiss={resetContactSupportStatus}
      />
    </Screen>
  )
})

/**
 * Lets short content fill the height, so that the form's box can stretch to the bottom; longer
 * content still scrolls.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1 } })
