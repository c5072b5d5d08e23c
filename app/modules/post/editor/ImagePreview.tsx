/*
 * Shows one picked picture in the state its upload is in. While it waits or uploads, a spinner
 * covers it; after a failure there is a warning sign, and a press on the picture tells the reason
 * in a toaster. Once the outcome is known, either way, a badge in the corner lets the user remove
 * it.
 */
import { useState } from "react"
import { StyleSheet } from "react-native"
import { observer } from "mobx-react-lite"
import { Box, ErrorToaster, Icon, Image, Pressable, Spinner } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import type { FileUpload } from "@/models/file/FileUploadModel"
import { Time } from "@/utils/Time"

const SIZE = 48
/**
 * The disc is centred under the icon: an inset of 3 on both sides of 18 makes 24. With an overhang
 * of 10, the badge covers 14 of the picture's 48 from the right, and the touch margin of 10 on the
 * left takes that to 24, half the width.
 */
const BADGE_ICON_SIZE = 24
const BADGE_DISC_SIZE = 18
const BADGE_DISC_INSET = 3
const BADGE_OVERHANG = 10
/** Leaves the middle of this picture and of the next to their own presses. */
const BADGE_TOUCH_MARGIN = { top: 12, bottom: 6, left: 10, right: 4 }

type ImagePreviewProps = {
  fileUpload: FileUpload
  /** Of all previews. */
  length: number
  index: number
  onDelete: () => void
}

/** A picture on its way to the server, or why it can't get there. */
export const ImagePreview = observer(({ fileUpload, length, index, onDelete }: ImagePreviewProps) => {
  const { base64Uri, fileUploadKey, loading, uploadStatus } = fileUpload
  // The upload's own error comes first. A failed status without one gets the generic text, so that
  // there is something to show.
  const error = fileUpload.error ?? (uploadStatus === "error" ? translate("error.generic") : null)
  const [isErrorShown, setIsErrorShown] = useState(false)
  // A picture that isn't loading but has neither a key nor an error is still waiting for its turn.
  // It counts as unsettled: it keeps the spinner and can't be removed yet.
  const isSettled = !loading && (error !== null || fileUploadKey !== null)
  const position = { position: index + 1, count: length }

  // Earlier pictures lie above later ones, for instance 3, 2 and 1 in a row of three. Otherwise
  // the next picture would cover the badge that sticks out to the right.
  return (
    <Box width={SIZE} height={SIZE} style={{ zIndex: length - index }}>
      <Pressable
        aria-label={translate("accessibility.image-of", position)}
        disabled={!error}
        onPress={() => setIsErrorShown(true)}
      >
        <Image source={{ uri: base64Uri }} width={SIZE} height={SIZE} borderRadius="s" />
        {(error || !isSettled) && (
          <Box
            alignItems="center"
            justifyContent="center"
            backgroundColor="backdrop"
            borderRadius="s"
            style={StyleSheet.absoluteFill}
          >
            {isSettled ? (
              <Icon name="exclamation-triangle" color="iconLight" />
            ) : (
              <Spinner color="iconLight" />
            )}
          </Box>
        )}
      </Pressable>
      {isSettled && (
        <Pressable
          role="button"
          aria-label={translate("accessibility.remove", {
            name: translate("accessibility.image-of", position),
          })}
          hitSlop={BADGE_TOUCH_MARGIN}
          onPress={onDelete}
          style={styles.badge}
        >
          <Box backgroundColor="background" style={styles.disc} />
          <Icon name="x-circle" solid size={BADGE_ICON_SIZE} color="notificationBadgeBackground" />
        </Pressable>
      )}
      {isErrorShown && (
        <ErrorToaster
          errorMessage={error}
          timeout={3 * Time.SECOND}
          onDismiss={() => setIsErrorShown(false)}
        />
      )}
    </Box>
  )
})
ImagePreview.displayName = "ImagePreview"

/**
 * The badge is placed outside the picture's corner by negative offsets, and the disc within the
 * badge, behind the icon that is drawn after it.
 */
const styles = StyleSheet.create({
  badge: { position: "absolute", top: -BADGE_OVERHANG, right: -BADGE_OVERHANG },
  disc: {
    position: "absolute",
    top: BADGE_DISC_INSET,
    left: BADGE_DISC_INSET,
    width: BADGE_DISC_SIZE,
    height: BADGE_DISC_SIZE,
    borderRadius: BADGE_DISC_SIZE / 2,
  },
})
