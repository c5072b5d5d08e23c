/*
 * Draws an ad as a list row, with the banner image on the left and the label, title and company on
 * the right. Height and image size come from the constants of the activity cards, so that a change
 * there carries over to the ads. The opener from `useOpenBoosterCard` is passed to
 * `BoosterPressable`, which uses it for ads that aren't the partner's.
 */
import { observer } from "mobx-react-lite"
import {
  ACTIVITY_CARD_HEIGHT,
  COVER_IMAGE_HEIGHT,
  COVER_IMAGE_WIDTH,
} from "@/components/activity/activityCardLayout"
import { Avatar } from "@/components/avatar/Avatar"
import { Box } from "@/components/box/Box"
import { Image } from "@/components/image/Image"
import { Text } from "@/components/text/Text"
import { SEPARATOR_WIDTH, SMALL_LOGO_DIAMETER } from "@/theme/ThemeIndex"
import { BoosterPressable, type BoosterPressableProps } from "./BoosterPressable"
import { useOpenBoosterCard } from "./useOpenBoosterCard"

/**
 * `removeBorder` sets the width of the line above the row to 0, for a place where no separator is
 * wanted.
 */
type Props = Omit<BoosterPressableProps, "onPress" | "children"> & { removeBorder?: boolean }

/** An ad in a vertical list, laid out like the activities around it. */
export const SneakyBoosterCard = observer(({ companyAd, removeBorder = false, ...rest }: Props) => {
  // The ad's `key` is the recycling key of both the banner and the logo, so two ads of one company
  // have different keys for the same logo.
  const { key, bannerImage, company, title } = companyAd

  // The height is a minimum, so a row with long texts can grow. The text column stretches to the
  // full height of the row, which is what gives `space-between` room to spread label, title and
  // company. `useOpenBoosterCard` is a hook: inside the JSX it still runs on each render, and must
  // not be moved into a condition.
  return (
    <BoosterPressable
      companyAd={companyAd}
      flexDirection="row"
      alignItems="center"
      gap="relatedContentMargin"
      minHeight={ACTIVITY_CARD_HEIGHT}
      paddingVertical="listItemPadding"
      borderTopWidth={removeBorder ? 0 : SEPARATOR_WIDTH}
      borderColor="separator"
      onPress={useOpenBoosterCard(companyAd)}
      {...rest}
    >
      <Image
        source={bannerImage.get("lg")}
        recyclingKey={key}
        width={COVER_IMAGE_WIDTH}
        height={COVER_IMAGE_HEIGHT}
        borderRadius="s"
      />
      <Box flex={1} alignSelf="stretch" justifyContent="space-between" gap="relatedContentMarginSm">
        <Text
          variant="bodyXs"
          lineHeight={12}
          color="textSecondary"
          tx="booster-ad.sponsored-indicator"
          numberOfLines={1}
        />
        <Text variant="bodySmBold" fontSize={13} lineHeight={16.9} text={title} numberOfLines={2} />
        <Box flexDirection="row" alignItems="center" gap="relatedContentMarginSm">
          <Avatar size={SMALL_LOGO_DIAMETER} source={company.logo.get("md")} recyclingKey={key} />
          <Box flex={1}>
            <Text variant="bodySm" color="textSecondary" text={company.name} numberOfLines={2} />
          </Box>
        </Box>
      </Box>
    </BoosterPressable>
  )
})
