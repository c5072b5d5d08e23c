/*
 * Draws an ad as a feed card: a header with logo, company and label, then the title and a large
 * banner. Header height, cover size and press delay are taken from the feed's own cards, so the ad
 * follows when those change. Pressing outside the header goes through `BoosterPressable`, with the
 * same opener as the ad in vertical lists.
 */
import { observer } from "mobx-react-lite"
import { Avatar } from "@/components/avatar/Avatar"
import { Box } from "@/components/box/Box"
import { FEED_CARD_HEADER_HEIGHT } from "@/components/feed-card/FeedCardHeader"
import { useFeedCardLayout } from "@/components/feed-card/useFeedCardLayout"
import { Image } from "@/components/image/Image"
import { PRESS_DELAY } from "@/components/pressable/CardPressable"
import { Pressable } from "@/components/pressable/Pressable"
import { Text } from "@/components/text/Text"
import { SMALL_LOGO_DIAMETER } from "@/theme/ThemeIndex"
import { BoosterPressable, type BoosterPressableProps } from "./BoosterPressable"
import { useOpenBoosterCard } from "./useOpenBoosterCard"

/**
 * The card sets `onPress` and `children` itself. What else a caller passes is spread last and
 * overrides the card's own values, the press delay included.
 */
type Props = Omit<BoosterPressableProps, "onPress" | "children">

/** An ad in the home feed, laid out like the activities around it. */
export const SneakyBoosterFeedCard = observer(({ companyAd, ...rest }: Props) => {
  // The banner is recycled by the ad's `key`, but the logo by `company.key`, so ads of the same
  // company share the key of their logo.
  const { key, bannerImage, company, title } = companyAd
  // `cover` is spread onto the banner as it is, after the source, so whatever props the layout
  // puts in it reach the image.
  const { cover, height } = useFeedCardLayout()

  // The inner `Pressable` has no handler but still claims the touch, so a press on the header
  // doesn't reach the card around it. Replacing it with a plain `Box` would make the header open
  // the ad. The card's height is a minimum, 8 less than the layout's, and can grow with a title of
  // two lines.
  return (
    <BoosterPressable
      companyAd={companyAd}
      minHeight={height - 8}
      paddingHorizontal="screenPadding"
      paddingVertical="listItemPadding"
      justifyContent="space-between"
      unstable_pressDelay={PRESS_DELAY}
      onPress={useOpenBoosterCard(companyAd)}
      {...rest}
    >
      {/* Takes presses, and does nothing: other cards lead from here to whoever published them. */}
      <Pressable
        flexDirection="row"
        alignItems="center"
        gap="relatedContentMargin"
        minHeight={FEED_CARD_HEADER_HEIGHT}
      >
        <Avatar size={SMALL_LOGO_DIAMETER} source={company.logo.get("sm")} recyclingKey={company.key} />
        <Box flex={1}>
          <Text
            variant="bodySmBold"
            color="textPrimary"
            lineHeight={16.9}
            text={company.name}
            numberOfLines={1}
          />
          <Text
            variant="bodySm"
            color="textSecondary"
            lineHeight={16.9}
            tx="booster-ad.sponsored-indicator"
            numberOfLines={1}
          />
        </Box>
      </Pressable>
      <Text variant="bodyMd" color="textPrimary" lineHeight={20.8} text={title} numberOfLines={2} />
      <Image source={bannerImage.get("xl")} recyclingKey={key} {...cover} borderRadius="s" />
    </BoosterPressable>
  )
})
