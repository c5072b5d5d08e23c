/*
 * Draws a picture, a heading and a description, for the prompt and the slides alike. The picture
 * is hidden from screen readers, so the texts must carry the meaning alone.
 */
import { Image, Text } from "@/components/ComponentsIndex"
import { flexStyles } from "@/theme/ThemeIndex"
import type { TxKeyPath } from "@/i18n/I18nIndex"

/**
 * `imageSrc` is the number that React Native gives for a bundled image.
 */
export type OnboardingSlideContentProps = { imageSrc: number; titleTx: TxKeyPath; descriptionTx: TxKeyPath }

/** Three children of the caller's own column: the picture takes the height that the texts leave. */
export const OnboardingSlideContent = ({ imageSrc, titleTx, descriptionTx }: OnboardingSlideContentProps) => (
  <>
    <Image aria-hidden source={imageSrc} contentFit="contain" style={flexStyles.flex} />
    <Text
      role="heading"
      tx={titleTx}
      variant="titleMd"
      color="appOnboardingTitle"
      textAlign="center"
      marginHorizontal="containerPaddingXl"
      marginBottom="relatedContentMargin"
    />
    <Text tx={descriptionTx} variant="bodyMd" textAlign="center" marginHorizontal="containerPaddingXl" />
  </>
)
