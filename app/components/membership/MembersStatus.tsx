/*
 * Shows a small label above a coloured badge for a member's status. `getMembersStatusSpecs`
 * chooses the texts and the state, while `dimensions` gives the sizes. Label and badge are
 * independent: either is left out when it has no text.
 */
import { observer } from "mobx-react-lite"
import { Box } from "@/components/box/Box"
import { Text } from "@/components/text/Text"
import type { MembershipType } from "@/models/membership/MembershipTypeModel"
import type { MembershipCardDimensions } from "./getMembershipCardDimensions"
import { getMembersStatusSpecs } from "./getMembersStatusSpecs"

type MembersStatusProps = {
  memberDetails: NonNullable<MembershipType["memberDetails"]>
  dimensions: MembershipCardDimensions
}

/** Until when a membership is valid, or from when. */
export const MembersStatus = observer(({ memberDetails, dimensions }: MembersStatusProps) => {
  const { fontSizeSm, fontSizeXs, lineHeightSm, lineHeightXs, textHeightSm } = dimensions
  // `state` becomes part of the colour names for the badge and its text, so each state it can take
  // needs both a `memberStatus…Background` and a `memberStatus…Label` in the theme. The badge's
  // text is either a translation key in `tx` or a ready `text`.
  const { labelTx, tx, text, state } = getMembersStatusSpecs(memberDetails)

  return (
    <Box>
      {labelTx && (
        <Text
          tx={labelTx}
          variant="bodyXs"
          color="membershipCardText"
          fontSize={fontSizeXs}
          lineHeight={lineHeightXs}
        />
      )}
      {(tx ?? text) && (
        <Box
          alignSelf="flex-end"
          justifyContent="center"
          minHeight={textHeightSm}
          paddingHorizontal="containerPaddingXs"
          backgroundColor={`memberStatus${state}Background`}
          borderRadius="xs"
        >
          <Text
            tx={tx}
            text={text}
            variant="bodySmBold"
            color={`memberStatus${state}Label`}
            fontSize={fontSizeSm}
            lineHeight={lineHeightSm}
            textTransform="uppercase"
          />
        </Box>
      )}
    </Box>
  )
})
