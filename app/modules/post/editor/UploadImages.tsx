/*
 * Lets the user pick pictures, uploads them and keeps the form's `fileUploadKeys` in step. The
 * file store holds each picture with its progress or error, while the form holds just the keys of
 * those that arrived. Uploading adds to both and removing takes from both. When the screen is
 * removed, the store is emptied, as it outlives the editor.
 */
import { useState } from "react"
import { useFormContext } from "react-hook-form"
import { isAlive } from "mobx-state-tree"
import { observer } from "mobx-react-lite"
import { Box, IconButton } from "@/components/ComponentsIndex"
import { getImageSchema } from "@/components/image-select/getImageSchema"
import type { SelectedImage } from "@/components/image-select/ImageFile"
import { useImageSelect } from "@/components/image-select/useImageSelect"
import { translate } from "@/i18n/I18nIndex"
import type { FileUpload } from "@/models/file/FileUploadModel"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"
import { ImagePreview } from "./ImagePreview"
import type { PostFields } from "./PostEditor"

export const MAX_UPLOADS = 50
const MAX_MEGABYTES = 10

/** The pictures of the post that is being written. They are uploaded as soon as they have been picked. */
export const UploadImages = observer(() => {
  const { fileStore } = useStores()
  const { fileUploadsListSorted: uploads, addUploads, deleteFileUploads, resetFileUploads } = fileStore
  const { getValues, setValue } = useFormContext<PostFields>()
  // The initializer runs once, so the schema stays the same object across renders.
  const [schema] = useState(() => getImageSchema(MAX_MEGABYTES))
  useNavigationEvents("remove", () => resetFileUploads())

  // The whole batch goes to the store first; then the uploads run one after another. Keys are
  // therefore added in the order of the batch, however long each picture takes.
  const upload = async (images: SelectedImage[]) => {
    for (const fileUpload of addUploads(images)) {
      // The student may have left the editor meanwhile.
      if (!isAlive(fileUpload) || fileUpload.error) continue
      // The form's keys are read after the wait, so a picture removed in the meantime stays
      // removed. A failed upload gives no key and leaves the form as it is.
      const key = await fileUpload.upload()
      if (key) setValue("fileUploadKeys", [...getValues("fileUploadKeys"), key], { shouldDirty: true })
    }
  }
  // A failed picture has no `fileUploadKey`, so the filter drops nothing, but its entry still has
  // to go from the store. There it is known by `key`, not by the server's key.
  const remove = ({ key, fileUploadKey }: FileUpload) => {
    const otherKeys = getValues("fileUploadKeys").filter((other) => other !== fileUploadKey)
    setValue("fileUploadKeys", otherKeys, { shouldDirty: true })
    void deleteFileUploads([key])
  }

  // Failed pictures count until they are removed. With 48 in the store, two more can be picked;
  // with 50, the button is disabled.
  const selectionLimit = MAX_UPLOADS - uploads.length
  const selectImages = useImageSelect({
    schema,
    allowsMultipleSelection: true,
    selectionLimit,
    onChange: upload,
  })

  return (
    <Box gap="relatedContentMargin">
      {uploads.length > 0 && (
        <Box flexDirection="row" flexWrap="wrap" gap="relatedContentMarginSm">
          {uploads.map((fileUpload, index) => (
            <ImagePreview
              key={fileUpload.key}
              {...{ fileUpload, index, length: uploads.length }}
              onDelete={() => remove(fileUpload)}
            />
          ))}
        </Box>
      )}
      {/* Pickers read a limit of 0 as none. */}
      <IconButton
        name="plus-circle"
        aria-label={translate("accessibility.add-images")}
        disabled={selectionLimit <= 0}
        onPress={selectImages}
      />
    </Box>
  )
})
UploadImages.displayName = "UploadImages"
