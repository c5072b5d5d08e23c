/*
 * Draws the pressable head of the offer selection: avatar, owner's name and a question.
 */
import { Avatar, Pressable, Text } from "@/components/ComponentsIndex"
import type { AvatarProps } from "@/components/avatar/Avatar"

const LOGO_SIZE = 80

/**
 * Only source and fallback are let through, so the avatar's size stays LOGO_SIZE although the
 * spread follows it.
 */
type OfferSelectHeaderProps = {
  name: string
  avatar: Pick<AvatarProps, "source" | "fallback">
  onPress: () => void
}

/** Whose offers these are. */
export const OfferSelectHeader = ({ name, avatar, onPress }: OfferSelectHeaderProps) => (
  <Pressable alignItems="center" gap="relatedContentMargin" padding="screenPadding" onPress={onPress}>
    <Avatar size={LOGO_SIZE} {...avatar} />
    <Text variant="bodyMd" text={name} textAlign="center" />
    <Text variant="bodyMdBold" tx="offers.select-screen.cta-question" textAlign="center" />
  </Pressable>
)
