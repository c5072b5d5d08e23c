/*
 * Maps a link, whose label becomes the title; both texts pass through requiredText.
 */
import { requiredText } from "../requiredText"

export type LinkDto = { label: string; url: string }

export const linkMapper = ({ label, url }: LinkDto) => ({
  title: requiredText(label, "label"),
  url: requiredText(url, "url"),
})
