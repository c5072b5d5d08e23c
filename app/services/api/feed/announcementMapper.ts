/*
 * Turns an announcement of the feed into the app's form; unlike a department's logo, its picture
 * is required, as are key and link.
 */
import { requiredText } from "../requiredText"
import { type ImageDto, requiredImageMapper } from "../value/imageSourceMapper"

export type AnnouncementDto = { announcementKey: string; bannerImage: ImageDto; link: string }

export const announcementMapper = ({ announcementKey, bannerImage, link }: AnnouncementDto) => ({
  key: requiredText(announcementKey, "announcementKey"),
  bannerImage: requiredImageMapper(bannerImage),
  link: requiredText(link, "link"),
})
