/*
 * Derives a membership card's measures from the window's width and a scale, so that the card keeps
 * its proportions at any size. Fonts, logos and the QR code follow the window, while padding and
 * corner radius follow the scale alone.
 */
import { borderRadii, spacing } from "@/theme/ThemeIndex"

const DESIGNED_FOR_WIDTH = 360
const ASPECT_RATIO = 0.625
const LINE_HEIGHT = 1.2
/**
 * The logo stops shrinking here: with a multiplier of 0.4 it would be 19.2 and becomes 24.
 */
const MIN_LOGO_SIZE = 24

/** Every measure of a membership card. At the scale 1 it fills the window's width. */
export const getMembershipCardDimensions = (windowWidth: number, scale = 1) => {
  // A window of 360 at scale 1 gives 1, and one of 720 gives 2, which turns the font size 16 into
  // 32.
  const multiplier = scale * (windowWidth / DESIGNED_FOR_WIDTH)
  // The screen's padding comes off both sides before scaling, so the width isn't a plain multiple
  // of the multiplier.
  const width = scale * (windowWidth - 2 * spacing.screenPadding)
  const [fontSizeMd, fontSizeSm, fontSizeXs] = [16 * multiplier, 13 * multiplier, 10 * multiplier]

  return {
    width,
    height: ASPECT_RATIO * width,
    padding: scale * spacing.containerPaddingMd,
    borderRadius: scale * borderRadii.m,
    qrCodeSize: 64 * multiplier,
    membershipDetailsHeight: 52 * multiplier,
    membershipDetailsMarginBottom: multiplier * spacing.contentMarginXs,
    logoSize: Math.max(48 * multiplier, MIN_LOGO_SIZE),
    fontSizeMd,
    lineHeightMd: LINE_HEIGHT * fontSizeMd,
    fontSizeSm,
    lineHeightSm: LINE_HEIGHT * fontSizeSm,
    textHeightSm: 1.6 * fontSizeSm,
    fontSizeXs,
    lineHeightXs: LINE_HEIGHT * fontSizeXs,
    wordmark: { height: 29 * multiplier, width: 75 * multiplier },
    stackedLogoSize: 32 * multiplier,
  }
}

export type MembershipCardDimensions = ReturnType<typeof getMembershipCardDimensions>
