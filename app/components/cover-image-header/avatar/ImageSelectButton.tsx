/*
 * Makes the wrapped image a button that opens a menu for choosing a new picture or removing the
 * present one. A chosen image goes to the caller's handler, and the promise of either change goes
 * to the refusal dialog. Errors from choosing an image take another path, through local state to a
 * toaster.
 */
import { type PropsWithChildren, useState } from "react"
import { observer } from "mobx-react-lite"
import { useRefusalDialog } from "@/components/dialog/useRefusalDialog"
import type { ImageFile } from "@/components/image-select/ImageFile"
import { getProfilePictureSchema } from "@/components/image-select/profilePictureSchema"
import { useImageSelect } from "@/components/image-select/useImageSelect"
import type { MenuItem } from "@/components/menu/MenuConfiguration"
import { AnimatedPressable } from "@/components/pressable/AnimatedPressable"
import { ErrorToaster } from "@/components/toaster/ErrorToaster"
import { useFeedback } from "@/hooks/useFeedback"
import { translate } from "@/i18n/I18nIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { CameraBadge } from "./CameraBadge"

/** Tells whether the picture was saved. */
type Saving = Promise<boolean | undefined>

export type ImageSelectButtonProps = PropsWithChildren<{
  onEditAvatar: (image: ImageFile) => Saving
  isMini?: boolean
}>

export const ImageSelectButton = observer(({ onEditAvatar, isMini, children }: ImageSelectButtonProps) => {
  // Read in an observer, so that the menu can follow a change of the account's picture.
  const { account } = useStores().accountService
  const followSaving = useRefusalDialog()
  const { feedback, ...pressHandlers } = useFeedback({ scale: 0.98 })
  // The function itself is passed, not its result: React calls it for the first render only, and
  // the schema stays the same object after that.
  const [schema] = useState(getProfilePictureSchema)
  const [errorMessage, setErrorMessage] = useState<string | null>(null)
  const [resultCount, setResultCount] = useState(0)

  // The count goes up for each result, even one without an error. Setting an equal message alone
  // would change no state, and nothing would render.
  const showResult = (error: string | null) => {
    setErrorMessage(error)
    setResultCount((count) => count + 1)
  }

  // Offered only while the account has a picture.
  const removePhoto: MenuItem = {
    icon: "trash",
    tx: "image-select.remove-photo",
    variant: "destructive",
    // Without an account there is no promise, and the dialog hook receives undefined.
    onPress: () => void followSaving(account?.deleteAvatar()),
  }
  const openMenu = useImageSelect({
    schema,
    menuItems: account?.profilePicture ? [removePhoto] : [],
    // A result without an error clears an earlier message. Saving also needs image data, so a
    // result that has neither error nor image changes nothing else.
    onChange: ({ error, base64 }) => {
      showResult(error)
      if (!error && base64) void followSaving(onEditAvatar(base64))
    },
  })

  return (
    <>
      <AnimatedPressable
        aria-label={translate("accessibility.change-picture")}
        style={feedback}
        {...pressHandlers}
        onPress={openMenu}
      >
        {children}
        <CameraBadge isMini={isMini} />
      </AnimatedPressable>
      {/* The key has the same error show anew after each failure. */}
      <ErrorToaster key={resultCount} errorMessage={errorMessage} onDismiss={() => setErrorMessage(null)} />
    </>
  )
})
// The arrow function given to observer has no name of its own to show in developer tools.
ImageSelectButton.displayName = "ImageSelectButton"
