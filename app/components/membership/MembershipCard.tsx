/*
 * Draws a membership as a card: a background image, a gradient over it, logo and name at the top,
 * member or application at the bottom. The variant and the data decide which of these texts
 * appear. Sizes come from the caller or, failing that, from `useMembershipCardDimensions`, and are
 * handed on to `MemberRow`. The gradient has the card's height only as a minimum, so the card can
 * grow with its content.
 */
import { StyleSheet } from "react-native"
import { observer } from "mobx-react-lite"
import { LinearGradient } from "expo-linear-gradient"
import { Avatar } from "@/components/avatar/Avatar"
import { Box } from "@/components/box/Box"
import { Image } from "@/components/image/Image"
import { Pressable, type PressableProps } from "@/components/pressable/Pressable"
import { Text } from "@/components/text/Text"
import type { MembershipType } from "@/models/membership/MembershipTypeModel"
import wordmark from "../../../assets/images/kivo-white.png"
import type { MembershipCardDimensions } from "./getMembershipCardDimensions"
import { MemberRow } from "./MemberRow"
import { MembershipApplicationStatus } from "./MembershipApplicationStatus"
import { GRADIENT, styles } from "./membershipCardStyles"
import { useMembershipCardDimensions } from "./useMembershipCardDimensions"

/** A status is as high as the wordmark beside it. Its text doesn't grow with the card, and would be lost in more. */
const MAX_STATUS_HEIGHT = 36

export type MembershipCardProps = Omit<PressableProps, "children"> & {
  membershipType: MembershipType
  /**
   * For a card of another size than the hook gives, such as the small one in a list.
   */
  dimensions?: MembershipCardDimensions
  /** An "application" tells nothing of the member; a "barebones" card has no texts at all. */
  variant?: "standard" | "application" | "barebones"
  hideApplicationStatus?: boolean
}

/** A membership type in the shape of a member's card. */
export const MembershipCard = observer(
  ({
    membershipType,
    dimensions: ownDimensions,
    variant = "standard",
    hideApplicationStatus = false,
    style,
    ...rest
  }: MembershipCardProps) => {
    const { key, name, logo, backgroundImage, source } = membershipType
    // Called even when the caller brings dimensions, since hooks must run on each render in the
    // same order.
    const fullDimensions = useMembershipCardDimensions()
    const dimensions = ownDimensions ?? fullDimensions
    const { width, height, padding, borderRadius, logoSize, fontSizeMd, lineHeightMd } = dimensions
    // A wordmark 30 high gives a status of 30; at 40 the status gets no height from here and keeps
    // its own.
    const statusHeight =
      dimensions.wordmark.height > MAX_STATUS_HEIGHT ? undefined : dimensions.wordmark.height
    // Null for the other two variants, which also leaves out the whole `MemberRow`.
    const memberDetails = variant === "standard" ? membershipType.memberDetails : null
    // Member details take the place of an application: a standard card that has them shows no
    // status. An "application" card has dropped them above, so it can show one even for a member.
    const showsApplication = !hideApplicationStatus && variant !== "barebones" && !memberDetails
    // Also decides the layout of the bottom row: with an application the status stands left and
    // the wordmark right, without one the wordmark is pushed to the right.
    const application = showsApplication ? membershipType.application : null

    return (
      <Pressable
        width={width}
        backgroundColor="membershipCardBackground"
        overflow="hidden"
        style={[{ borderRadius }, style as object]}
        {...rest}
      >
        <Image
          aria-hidden
          source={backgroundImage.get("lg")}
          recyclingKey={key}
          style={StyleSheet.absoluteFill}
        />
        <LinearGradient
          {...GRADIENT}
          style={[styles.gradientContainer, { width, minHeight: height, padding }]}
        >
          <Box flexDirection="row" alignItems="center" width="100%">
            <Avatar
              source={logo.get("md")}
              size={logoSize}
              recyclingKey={key}
              marginRight="relatedContentMargin"
            />
            {variant !== "barebones" && (
              <Text
                flex={1}
                text={name}
                variant="bodyMdBold"
                color="membershipCardText"
                fontSize={fontSizeMd}
                lineHeight={lineHeightMd}
                numberOfLines={2}
              />
            )}
          </Box>
          <Box width="100%">
            {memberDetails && <MemberRow {...{ memberDetails, dimensions }} />}
            <Box
              flexDirection="row"
              alignItems="center"
              justifyContent={application ? "space-between" : "flex-end"}
              minHeight={dimensions.wordmark.height}
            >
              {application && (
                <MembershipApplicationStatus membershipApplication={application} minHeight={statusHeight} />
              )}
              {source === "kivo" && <Image aria-hidden source={wordmark} {...dimensions.wordmark} />}
            </Box>
          </Box>
        </LinearGradient>
      </Pressable>
    )
  },
)
