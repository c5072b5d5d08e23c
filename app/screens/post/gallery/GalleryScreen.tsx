/*
 * Puts the header above the images. Props other than children go to the header, so a view gets
 * just the buttons whose callbacks it passes. The screen leaves out its top edge because the
 * header brings its own top padding.
 */
import type { ReactNode } from "react"
import { Screen } from "@/components/ComponentsIndex"
import { spacing } from "@/theme/ThemeIndex"
import { ImageGalleryHeader, type ImageGalleryHeaderProps } from "./ImageGalleryHeader"

type GalleryScreenProps = ImageGalleryHeaderProps & { children: ReactNode }

/** The dark frame that both views of a post's images share. */
export const GalleryScreen = ({ children, ...header }: GalleryScreenProps) => (
  <Screen
    edges={["left", "right", "bottom"]}
    backgroundColor="backgroundDark"
    style={{ paddingBottom: spacing.screenPadding }}
  >
    <ImageGalleryHeader {...header} />
    {children}
  </Screen>
)
