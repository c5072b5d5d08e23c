/*
 * Draws a card with a picture, a title and a row of avatar and subtitle, and lays an optional icon
 * badge over them. The card is one pressable with one spoken name; its content takes no touches
 * and is hidden from screen readers. Only the icon can be a second target, when it has an onPress.
 */
import { observer } from "mobx-react-lite"
import { Avatar, type AvatarProps } from "@/components/avatar/Avatar"
import { Box } from "@/components/box/Box"
import { IconButton, type IconButtonProps } from "@/components/button/IconButton"
import { Image, type ImageProps } from "@/components/image/Image"
import { CardPressable, type CardPressableProps } from "@/components/pressable/CardPressable"
import { Text } from "@/components/text/Text"
import coverImagePlaceholder from "../../../assets/images/cover-image-placeholder.png"
import {
  CAROUSEL_CARD_IMAGE_HEIGHT,
  CAROUSEL_CARD_WIDTH,
  ICON_CONTAINER_DIAMETER,
  ICON_CONTAINER_RADIUS,
} from "./carouselLayout"
import { getRecyclingKey } from "./getRecyclingKey"

const AVATAR_SIZE = 24
const MAX_LINES = 2

/**
 * The spoken name is left out because the card builds it from title and subtitle.
 */
export type CarouselCardProps = Omit<CardPressableProps, "aria-label" | "children"> & {
  image?: ImageProps["source"]
  /** A button of its own once it has something to do. */
  icon?: IconButtonProps
  title?: string
  subtitle?: string
  avatar?: AvatarProps["source"]
  /**
   * Used only together with `avatar`: without a source no avatar is drawn at all.
   */
  avatarFallback?: AvatarProps["fallback"]
}

/**
 * For an icon without an action. Spread into IconButton, the undefined values replace its role and
 * the name it derives from the icon, so it doesn't present itself as a button. A label in `icon`
 * itself still wins, as that is spread later.
 */
const decoration = { role: undefined, "aria-label": undefined }

/**
 * A missing title or subtitle is filtered out, so the name gets no stray comma. The badge's
 * "box-none" leaves touches beside the icon button to the card. A missing image draws the
 * placeholder, under the recycling key "no_image".
 */
export const CarouselCard = observer(
  ({ image, icon, title, subtitle, avatar, avatarFallback, ...rest }: CarouselCardProps) => (
    <CardPressable
      aria-label={[title, subtitle].filter(Boolean).join(", ")}
      width={CAROUSEL_CARD_WIDTH}
      minHeight={2 * CAROUSEL_CARD_IMAGE_HEIGHT}
      borderTopLeftRadius="s"
      borderTopRightRadius="s"
      overflow="hidden"
      {...rest}
    >
      <Box aria-hidden pointerEvents="none">
        <Image
          source={image ?? coverImagePlaceholder}
          recyclingKey={getRecyclingKey(image)}
          height={CAROUSEL_CARD_IMAGE_HEIGHT}
        />
        <Box paddingTop="containerPaddingXs" paddingHorizontal="containerPaddingSm">
          <Text
            text={title}
            variant="bodySm"
            color="textPrimary"
            numberOfLines={MAX_LINES}
            marginBottom="relatedContentMarginSm"
          />
          <Box flexDirection="row" alignItems="center">
            {avatar && (
              <Avatar
                source={avatar}
                recyclingKey={getRecyclingKey(avatar)}
                fallback={avatarFallback}
                size={AVATAR_SIZE}
                marginRight="relatedContentMargin"
              />
            )}
            <Text flex={1} text={subtitle} variant="bodySm" color="textSecondary" numberOfLines={MAX_LINES} />
          </Box>
        </Box>
      </Box>
      {icon && (
        <Box
          position="absolute"
          margin="containerPaddingSm"
          width={ICON_CONTAINER_DIAMETER}
          height={ICON_CONTAINER_DIAMETER}
          alignItems="center"
          justifyContent="center"
          backgroundColor="background"
          pointerEvents="box-none"
          style={{ borderRadius: ICON_CONTAINER_RADIUS }}
        >
          <IconButton {...(!icon.onPress && decoration)} {...icon} />
        </Box>
      )}
    </CardPressable>
  ),
)
