import { observer } from "mobx-react-lite"
import { Avatar, type AvatarProps } from "@/components/avatar/Avatar"
import { Box } from "@/components/box/Box"
import { IconButton, type IconButtonProps } from "@/components/button/IconButton"
import { Image, type ImageProps } from "@/components/image/Image"
import { Pressable, type PressableProps } from "@/components/pressable/Pressable"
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

export type CarouselCardProps = Omit<PressableProps, "children"> & {
  image?: ImageProps["source"]
  icon?: IconButtonProps
  title?: string
  subtitle?: string
  avatar?: AvatarProps["source"]
  avatarFallback?: AvatarProps["fallback"]
}

export const CarouselCard = observer(
  ({ image, icon, title, subtitle, avatar, avatarFallback, ...rest }: CarouselCardProps) => (
    <Pressable
      width={CAROUSEL_CARD_WIDTH}
      minHeight={2 * CAROUSEL_CARD_IMAGE_HEIGHT}
      borderTopLeftRadius="s"
      borderTopRightRadius="s"
      overflow="hidden"
      {...rest}
    >
      <Image
        aria-hidden
        source={image ?? coverImagePlaceholder}
        recyclingKey={getRecyclingKey(image)}
        height={CAROUSEL_CARD_IMAGE_HEIGHT}
      />
      {icon && (
        <Box
          position="absolute"
          margin="containerPaddingSm"
          width={ICON_CONTAINER_DIAMETER}
          height={ICON_CONTAINER_DIAMETER}
          alignItems="center"
          justifyContent="center"
          backgroundColor="background"
          style={{ borderRadius: ICON_CONTAINER_RADIUS }}
        >
          {/* No button unless it is told to be one: the card is a button already. */}
          <IconButton role={undefined} aria-label={undefined} {...icon} />
        </Box>
      )}
      <Box flex={1} paddingTop="containerPaddingXs" paddingHorizontal="containerPaddingSm">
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
    </Pressable>
  ),
)
