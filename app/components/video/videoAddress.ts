import { VIDEO_SHORT_LINK_HOST } from "@/config/videoSite"

const ID_LENGTH = 11
const REST = "([^#&?]*)"

const isId = (text: string | undefined): text is string => text?.length === ID_LENGTH

/** What follows the last of the markers in an address, up to the next parameter. */
const findAfterLast = (address: string, markers: string[]) =>
  new RegExp(`^.*(?:${markers.join("|")})${REST}`).exec(address)?.[1]

// The dot of the host name stands for any character.
const shortLink = `${VIDEO_SHORT_LINK_HOST}/`

export const isYoutubeUrl = (address?: string) =>
  isId(findAfterLast(address ?? "", [shortLink, "v/", "u/\\w/", "embed/", "watch\\?v=", "&v=", "\\?v="]))

/** The id of a video, or false for an address without one. */
export const getYouTubeVideoId = (address?: string): string | false => {
  const candidates = [
    findAfterLast(address ?? "", ["[?&]v="]),
    findAfterLast(address ?? "", [shortLink, "v/", "/u/\\w/", "embed/", "watch\\?\\??v?=?"]),
  ]
  return candidates.find(isId) ?? false
}
