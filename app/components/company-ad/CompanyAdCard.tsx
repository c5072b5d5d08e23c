/*
 * Draws an ad for a carousel: a banner with the company's logo on top of it, then the company's
 * name and the ad's title. All sizes come from one hook that works from the share of the window's
 * width, so banner, padding and label scale together. The press handler goes to
 * `BoosterPressable`, which decides whether it is used.
 */
import { StyleSheet } from "react-native"
import { observer } from "mobx-react-lite"
import { Avatar } from "@/components/avatar/Avatar"
import { Box } from "@/components/box/Box"
import { Image } from "@/components/image/Image"
import { Text } from "@/components/text/Text"
import { CompanyKey } from "@/theme/wellKnownKeys"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { BoosterPressable, type BoosterPressableProps } from "./BoosterPressable"
import { useCompanyAdCardDimensions } from "./useCompanyAdCardDimensions"
import { useOpenCompanyAd } from "./useOpenCompanyAd"

const LOGO_SIZE = 40

/**
 * `onPress` and `children` are left out because the card supplies both. Other props are spread
 * last and can override its width, height or colours.
 */
type Props = Omit<BoosterPressableProps, "onPress" | "children"> & {
  /** Of the window's width. Without it, the ad takes all of that. */
  share?: number
}

/** An ad in a carousel. */
export const CompanyAdCard = observer(({ companyAd, share, ...rest }: Props) => {
  const { key, bannerImage, company, title } = companyAd
  const { cardWidth, cardHeight, bannerHeight, cardPadding, sponsored } = useCompanyAdCardDimensions(share)
  // The record context is read while rendering, as a hook has to be, and handed to the opener for
  // later use at the press.
  const open = useOpenCompanyAd(companyAd, { target: "bst", context: useRecordContext() })

  // The image comes first in the banner so that label and logo are drawn over it. The label's row
  // stays even when Kivo's own ads leave it empty: with `space-between`, the logo would otherwise
  // be the only child in the flow and move from the bottom to the top.
  return (
    <BoosterPressable
      companyAd={companyAd}
      width={cardWidth}
      minHeight={cardHeight}
      backgroundColor="background"
      borderRadius="s"
      overflow="hidden"
      onPress={open}
      {...rest}
    >
      <Box height={bannerHeight} justifyContent="space-between" style={{ padding: cardPadding }}>
        <Box style={StyleSheet.absoluteFill}>
          <Image source={bannerImage.get("lg")} recyclingKey={key} width={cardWidth} height={bannerHeight} />
        </Box>
        <Box flexDirection="row" minHeight={sponsored.height}>
          {company.key !== CompanyKey.Kivo && (
            <Box
              justifyContent="center"
              backgroundColor="overlayImage"
              borderRadius="xs"
              style={{ paddingHorizontal: sponsored.paddingHorizontal }}
            >
              <Text
                variant="bodySmTemp"
                color="textLight"
                fontSize={sponsored.fontSize}
                lineHeight={sponsored.lineHeight}
                tx="booster-ad.sponsored-indicator"
              />
            </Box>
          )}
        </Box>
        <Avatar size={LOGO_SIZE} source={company.logo.get("md")} recyclingKey={key} />
      </Box>
      <Box paddingHorizontal="containerPaddingSm" paddingTop="containerPaddingSm">
        <Text variant="bodyMdBold" color="textPrimary" text={company.name} numberOfLines={1} />
        <Text variant="bodySm" color="textPrimary" text={title} numberOfLines={2} />
      </Box>
    </BoosterPressable>
  )
})
