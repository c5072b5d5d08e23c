/*
 * Draws the picture at the start of a notification in one of four forms, chosen by the type that
 * getNotificationSpecs gave it. Each form has the same size and right margin, so the texts beside
 * them line up.
 */
import { Avatar } from "@/components/avatar/Avatar"
import { Box } from "@/components/box/Box"
import { Icon, type IconName } from "@/components/icon/Icon"
import { Image } from "@/components/image/Image"
import type { ImageSource } from "@/models/ModelsIndex"
import logomark from "../../../assets/images/kivo-logomark.png"
import type { NotificationPictureSpecs } from "./getNotificationSpecs"
import { PICTURE_SIZE } from "./notificationLayout"

/**
 * The check with satisfies validates the icon names yet keeps the exact keys, so looking up a kind
 * without an icon fails to compile.
 */
const icons = {
  activity: "calendar-days",
  company: "building-office",
  department: "user-group",
  job: "briefcase",
  membership: "identification",
} satisfies Record<string, IconName>

/**
 * Declared as const so that the margin keeps its literal type and is accepted as a theme spacing
 * name.
 */
const frame = { width: PICTURE_SIZE, height: PICTURE_SIZE, marginRight: "relatedContentMargin" } as const

type NotificationPictureProps = { picture: NotificationPictureSpecs; image: ImageSource | null }

export const NotificationPicture = ({ picture, image }: NotificationPictureProps) => {
  // Undefined when the notification has no image; each form below copes with that in its own way.
  const source = image?.get("md")
  switch (picture.type) {
    // Stands for several things at once, so it shows an icon and leaves the notification's image
    // unused.
    case "kind":
      return (
        <Box
          {...frame}
          alignItems="center"
          justifyContent="center"
          backgroundColor="avatarBackground"
          style={{ borderRadius: PICTURE_SIZE / 2 }}
        >
          <Icon name={icons[picture.kind]} />
        </Box>
      )
    // Without a source the box stays empty but keeps its size, so the text doesn't shift to the
    // left.
    case "activity":
      return (
        <Box {...frame}>
          {source && (
            <Image
              aria-hidden
              source={source}
              width={PICTURE_SIZE}
              height={PICTURE_SIZE}
              recyclingKey={source.uri}
            />
          )}
        </Box>
      )
    // Specs with a name and key bring their own fallback; for the others a fixed text and
    // watermark fill in.
    case "avatar":
      return (
        <Avatar
          size={PICTURE_SIZE}
          marginRight={frame.marginRight}
          source={source}
          fallback={picture.fallback ?? { text: "Notification image", watermark: 0 }}
          recyclingKey={source?.uri}
        />
      )
    // Takes the bundled logomark whatever image the notification has, so its recycling key can be
    // constant.
    case "kivo":
      return (
        <Avatar
          role="img"
          aria-label="Kivo"
          size={PICTURE_SIZE}
          marginRight={frame.marginRight}
          source={logomark}
          recyclingKey="kivo_avatar"
        />
      )
  }
}
