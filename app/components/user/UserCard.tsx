/*
 * Shows a user's picture and name in a pressable row. As an observer it draws again when an
 * observable value that it read from the user changes. Caller's props come after the defaults and
 * can replace them.
 */
import { observer } from "mobx-react-lite"
import { Avatar } from "@/components/avatar/Avatar"
import { Pressable, type PressableProps } from "@/components/pressable/Pressable"
import { Text } from "@/components/text/Text"
import type { User } from "@/models/user/UserModel"

/**
 * Keeps rows equally high whether a name takes one line or two.
 */
export const USER_CARD_HEIGHT = 70

export type UserCardProps = Omit<PressableProps, "children"> & { user: User }

/** A row of a list of users. */
export const UserCard = observer(({ user, ...rest }: UserCardProps) => (
  <Pressable
    flexDirection="row"
    alignItems="center"
    gap="relatedContentMarginLg"
    height={USER_CARD_HEIGHT}
    marginHorizontal="listItemPadding"
    {...rest}
  >
    <Avatar source={user.profilePicture?.get("md")} fallback={user.avatarFallback} recyclingKey={user.key} />
    <Text flex={1} variant="bodySm" text={user.fullName} numberOfLines={2} />
  </Pressable>
))
