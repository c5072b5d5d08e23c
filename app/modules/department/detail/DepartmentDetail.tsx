/*
 * Lays out a department's page from the observable department: followers and name first, then the
 * description, contact details and the sections for posts, memberships, activities and offers.
 * Parts that depend on the details stay away until those are there. Most sections get the
 * department or its key as a prop, but the organisation node reads it from the screen's context,
 * so this must be rendered within DepartmentDetailScreenProvider, with the same department.
 */
import type { Ref } from "react"
import type { View } from "react-native"
import { observer } from "mobx-react-lite"
import { Body, Box, FollowButton, Pressable, Text } from "@/components/ComponentsIndex"
import type { BoxProps } from "@/components/box/Box"
import { touchMargin } from "@/components/button/touchMargin"
import { FollowerCount } from "@/components/department/FollowerCount"
import { translate } from "@/i18n/I18nIndex"
import type { Department } from "@/models/ModelsIndex"
import { ActivitiesSection } from "@/modules/activity/ActivitiesSection"
import { DepartmentMembershipsSection } from "@/modules/membership/DepartmentMembershipsSection"
import { DetailsSection } from "@/modules/details/DetailsSection"
import { DepartmentDetailOffersSection } from "@/modules/offer/DepartmentDetailOffersSection"
import { spacing } from "@/theme/ThemeIndex"
import { usePush } from "@/utils/navigation/usePush"
import { DepartmentDetailPosts } from "./DepartmentDetailPosts"
import { DepartmentZyrNode } from "./DepartmentZyrNode"

/**
 * Used to work out how far the touch area reaches beyond the count. It has to follow the height at
 * which the count is drawn.
 */
const FOLLOWER_COUNT_HEIGHT = 21
/** The carousel scrolls to the edges of the screen, which pads the rest. */
const fullWidth = { marginHorizontal: -spacing.screenPadding }

/**
 * The title's ref sits on a Box that isn't collapsable. Android may otherwise drop a view that
 * only does layout, which would leave nothing to measure.
 */
export type DepartmentDetailProps = Omit<BoxProps, "children"> & {
  department: Department
  /** The department's name, for the header that shows it once this one has scrolled away. */
  titleRef?: Ref<View>
}

/** What a student sees of a department. */
export const DepartmentDetail = observer(({ department, titleRef, ...rest }: DepartmentDetailProps) => {
  const push = usePush()
  // Read within the observer, so that following the department or a new follower count draws this
  // again.
  const { key, name, details, followerCount, following, recordData } = department
  // Without details both are undefined and no description is shown. With details but an empty or
  // missing text, the placeholder says so, which keeps "not there yet" apart from "has none".
  const { about, contactDetails } = details ?? {}

  return (
    <Box gap="contentMarginMd" {...rest}>
      <Box gap="relatedContentMargin">
        <Box flexDirection="row" alignItems="center" justifyContent="flex-end" gap="relatedContentMarginLg">
          <Pressable
            aria-label={`${translate("department-followers-screen.header-text", { departmentName: name })}: ${followerCount}`}
            hitSlop={touchMargin(FOLLOWER_COUNT_HEIGHT)}
            onPress={() => push("departmentFollowers", { departmentKey: key, departmentName: name })}
          >
            <FollowerCount count={followerCount} />
          </Pressable>
          <FollowButton following={following} onPress={() => void department.toggleFollowing()} />
        </Box>
        <Box ref={titleRef} collapsable={false}>
          <Text role="heading" variant="bodyLgBold" text={name} numberOfLines={2} />
        </Box>
        <DepartmentZyrNode />
      </Box>
      {details &&
        (about ? (
          <Body text={about} />
        ) : (
          <Text
            variant="bodyMdItalic"
            tx="department-detail.description-placeholder"
            txOptions={{ departmentName: name }}
          />
        ))}
      {contactDetails?.hasContactDetails && (
        <DetailsSection contactDetails={contactDetails} recordData={recordData} />
      )}
      <DepartmentDetailPosts department={department} />
      <DepartmentMembershipsSection department={department} style={fullWidth} />
      <ActivitiesSection departmentKey={key} titleTx="department-detail.section-title.activities" />
      <DepartmentDetailOffersSection department={department} />
    </Box>
  )
})
