/*
 * Draws an icon button that opens a social link and records the opening. The recorder is handed to
 * `useLinker`, which calls it after the URL has opened and not when that fails.
 */
import { IconButton } from "@/components/button/IconButton"
import type { PressableProps } from "@/components/pressable/Pressable"
import { useLinker } from "@/hooks/linking/useLinker"
import type { Social } from "@/models/value/ContactDetailsModel"
import type { SocialType } from "@/models/value/socialType"
import { useDetailsRecorder } from "./useDetailsRecorder"

/**
 * The icons carry no text, so these are the labels for screen readers. The `Record` type demands a
 * name for each new social type.
 */
const names: Record<SocialType, string> = {
  easter: "Easter egg",
  facebook: "Facebook",
  instagram: "Instagram",
  linkedIn: "LinkedIn",
  tiktok: "TikTok",
  twitter: "Twitter",
  youTube: "YouTube",
}

type SocialButtonProps = Pick<PressableProps, "marginLeft"> & Pick<Social, "recordTargetId" | "type" | "url">

export const SocialButton = ({ recordTargetId, type, url, ...rest }: SocialButtonProps) => {
  const record = useDetailsRecorder(recordTargetId)
  const open = useLinker(url, record)
  return <IconButton role="link" aria-label={names[type]} name={type} onPress={open} {...rest} />
}
