/*
 * Closes a carousel with a bordered card that is pressable as a whole. The arrow button inside is
 * decoration: it takes no touches, so they reach the card, and it is hidden from screen readers.
 */
import { ActionButton, Text } from "@/components/ComponentsIndex"
import { Pressable } from "@/components/pressable/Pressable"
import { CAROUSEL_CARD_WIDTH } from "@/modules/department/feed-module/feedModuleLayout"

export const ViewAllMembershipsCard = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    flex={1}
    maxWidth={CAROUSEL_CARD_WIDTH}
    alignItems="center"
    justifyContent="center"
    gap="relatedContentMargin"
    padding="containerPaddingMd"
    borderWidth={1}
    borderColor="separator"
    borderRadius="m"
    onPress={onPress}
  >
    <Text
      tx="department-detail.memberships-section.view-all-memberships:button-text"
      variant="bodySmBold"
      textAlign="center"
    />
    <ActionButton icon="arrow-right-circle" pointerEvents="none" aria-hidden />
  </Pressable>
)
