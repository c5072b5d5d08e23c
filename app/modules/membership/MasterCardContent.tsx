/*
 * Fills the member card with the logos of owned memberships, a QR code, the name and a short key.
 * Everything is read from the stores, so the card redraws when the account or the memberships
 * change. The padding and the gradient come from the surrounding card, and both take their sizes
 * from the same dimensions hook.
 */
import { observer } from "mobx-react-lite"
import { Box, Image, QrCode, Text } from "@/components/ComponentsIndex"
import { AvatarGroup } from "@/components/avatar/AvatarGroup"
import { useMembershipCardDimensions } from "@/components/membership/useMembershipCardDimensions"
import { useStores } from "@/models/root-store/RootStoreIndex"
import wordmark from "../../../assets/images/kivo-orange.png"

/**
 * With 5 owned memberships, 3 logos are followed by "+2". With 3 or fewer, the number is left out.
 */
const MAX_LOGOS = 3
/**
 * Shortens only the printed key. The QR code carries the whole uid, so the text alone is not a
 * full replacement for it.
 */
const SHOWN_KEY_LENGTH = 8

/** Says who the member is, also to an organiser's scanner. */
export const MasterCardContent = observer(() => {
  const { accountService, membershipStore } = useStores()
  const { ownedMemberships, ownedMembershipCount } = membershipStore
  const { account } = accountService
  const dimensions = useMembershipCardDimensions()
  // Shared by the three texts so that they keep one size. The const assertion keeps the colour a
  // literal theme key instead of a plain string.
  const textStyle = {
    color: "membershipCardText",
    fontSize: dimensions.fontSizeMd,
    lineHeight: dimensions.lineHeightMd,
  } as const
  // Name and uid both come from the account, so nothing is drawn without one. The hooks stand
  // above this return to keep their order.
  if (!account) return null

  return (
    <Box flex={1} justifyContent="space-between">
      <Box flexDirection="row" alignItems="flex-start" justifyContent="space-between">
        <Box flexDirection="row" alignItems="center">
          <AvatarGroup
            avatars={ownedMemberships.slice(0, MAX_LOGOS).map(({ logo }) => ({ source: logo.get("md") }))}
            size={dimensions.stackedLogoSize}
          />
          {ownedMembershipCount > MAX_LOGOS && (
            <Text
              text={`+${ownedMembershipCount - MAX_LOGOS}`}
              marginLeft="relatedContentMargin"
              {...textStyle}
            />
          )}
        </Box>
        <Box borderRadius="xs" overflow="hidden">
          <QrCode value={account.uid} size={dimensions.qrCodeSize} />
        </Box>
      </Box>
      <Box flexDirection="row" alignItems="flex-end" gap="relatedContentMargin">
        <Box flex={1}>
          <Text text={account.fullName} numberOfLines={1} {...textStyle} />
          <Text text={account.uid.slice(0, SHOWN_KEY_LENGTH)} numberOfLines={1} {...textStyle} />
        </Box>
        <Image aria-hidden source={wordmark} {...dimensions.wordmark} />
      </Box>
    </Box>
  )
})
