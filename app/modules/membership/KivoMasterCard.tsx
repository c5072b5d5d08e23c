/*
 * Draws the frame of the member card and chooses what goes inside. Member details from the store
 * win over everything else, so a failed reload does not hide a card that is already known. Without
 * them, a given retry shows the failure, then loading shows a spinner, and otherwise a text says
 * that there is nothing yet. It loads nothing itself: the caller supplies both loading and retry.
 */
import { observer } from "mobx-react-lite"
import { LinearGradient } from "expo-linear-gradient"
import { Box, Pressable, Spinner, Text } from "@/components/ComponentsIndex"
import { useMembershipCardDimensions } from "@/components/membership/useMembershipCardDimensions"
import type { PressableProps } from "@/components/pressable/Pressable"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { MasterCardContent } from "./MasterCardContent"
import { MasterCardFailure } from "./MasterCardFailure"

/**
 * Colours and locations pair up by position, so both lists need the same length and the locations
 * have to ascend.
 */
const GRADIENT = {
  start: { x: 0.02, y: 0.03 },
  end: { x: 0.98, y: 0.98 },
  colors: ["#0B0B0D", "#1A202C", "#2D3748"],
  locations: [0.29, 0.61, 0.89],
} as const

type KivoMasterCardProps = Omit<PressableProps, "children"> & {
  loading?: boolean
  /** Loads the memberships again. There once they have failed to come. */
  retry?: () => void
}

/** The student's own card, which stands for all memberships that they own. */
export const KivoMasterCard = observer(({ loading = false, retry, style, ...rest }: KivoMasterCardProps) => {
  const { memberDetails } = useStores().membershipStore
  const { width, height, padding, borderRadius, fontSizeMd, lineHeightMd } = useMembershipCardDimensions()

  // Reached only without member details and without retry, so a spinner never replaces the failure
  // message while retry is still passed.
  const drawPlaceholder = () =>
    loading ? (
      <Spinner color="membershipCardText" />
    ) : (
      <Text
        tx="profile-screen.kivo-master-card.empty-state"
        color="membershipCardText"
        textAlign="center"
        fontSize={fontSizeMd}
        lineHeight={lineHeightMd}
      />
    )

  // The height is a minimum on the gradient, so larger content stretches the card instead of being
  // cut off by its hidden overflow.
  return (
    <Pressable
      width={width}
      backgroundColor="membershipCardBackground"
      overflow="hidden"
      style={[{ borderRadius }, style as object]}
      {...rest}
    >
      <LinearGradient {...GRADIENT} style={{ width, minHeight: height, padding }}>
        {memberDetails ? (
          <MasterCardContent />
        ) : (
          <Box flex={1} alignItems="center" justifyContent="center">
            {retry ? <MasterCardFailure retry={retry} /> : drawPlaceholder()}
          </Box>
        )}
      </LinearGradient>
    </Pressable>
  )
})
