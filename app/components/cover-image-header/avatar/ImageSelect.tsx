import type { PropsWithChildren } from "react"
import { ImageSelectButton, type ImageSelectButtonProps } from "./ImageSelectButton"

export type ImageSelectProps = PropsWithChildren<Partial<ImageSelectButtonProps>>

/** Lets the user change the image that it wraps, if there is anyone to take the new one. */
export const ImageSelect = ({ onEditAvatar, isMini, children }: ImageSelectProps) => {
  if (!children || !onEditAvatar) return children
  return (
    <ImageSelectButton onEditAvatar={onEditAvatar} isMini={isMini}>
      {children}
    </ImageSelectButton>
  )
}
