/*
 * Lays out a company's profile as one column: buttons, name and one-liner first, then the
 * sections, with offers and jobs at the end. A company with just its profile is enough to draw the
 * head, locations, perks, employment types, offers and jobs. The remaining sections sit in two
 * blocks that are drawn once isFullCompany holds, and they slot in between sections that are
 * already there. The component observes the company, so a record that fills up later brings those
 * blocks in without a new prop.
 */
import type { Ref } from "react"
import type { View } from "react-native"
import { observer } from "mobx-react-lite"
import { AnimatedBox, Box, CompanyFollowButton, Text } from "@/components/ComponentsIndex"
import type { BoxProps } from "@/components/box/Box"
import { useLateEntrance } from "@/components/transitions/useLateEntrance"
import { type CompanyWithProfile, isFullCompany } from "@/models/company/CompanyModel"
import { CompanyOffersSection } from "@/modules/offer/CompanyOffersSection"
import { containerStyles } from "@/theme/ThemeIndex"
import { AVATAR_MAX_SIZE } from "@/components/cover-image-header/coverImageLayout"
import { CompanyAbout } from "./CompanyAbout"
import { CompanyConnectButton } from "./CompanyConnectButton"
import { CompanyContact } from "./CompanyContact"
import { CompanyPerks } from "./CompanyPerks"
import { CompanySubjectAreas } from "./CompanySubjectAreas"
import { EmploymentTypesSection } from "./EmploymentTypesSection"
import { FunFacts } from "./fun-fact/FunFacts"
import { CompanyJobs } from "./jobs/CompanyJobs"
import { CompanyProfileDetailLocations } from "./locations/CompanyProfileDetailLocations"
import { TagsSection } from "./TagsSection"

/**
 * Children are left out because the component fills its box itself. Other box props are passed on,
 * and as they are spread after the defaults, a caller can replace the padding, gap or background.
 * A given style is laid over the profile container style rather than replacing it.
 */
export type CompanyProfileDetailProps = Omit<BoxProps, "children"> & {
  company: CompanyWithProfile
  /** The company's name, for the header that shows it once this one has scrolled away. */
  titleRef?: Ref<View>
}

/** What a student sees of a company, under its cover. What needs the full record comes once that is loaded. */
export const CompanyProfileDetail = observer(
  ({ company, titleRef, style, ...rest }: CompanyProfileDetailProps) => {
    // Both late blocks spread this one object, so they share their entrance and spacing. The hook
    // has to run on each render, before any condition, which is why it isn't called inside the
    // blocks.
    const late = { entering: useLateEntrance(isFullCompany(company)), gap: "contentMarginLg" } as const
    // The left padding of the button row keeps AVATAR_MAX_SIZE free for the avatar, and the
    // buttons wrap to the right of it. The name's box has collapsable off because Android may
    // otherwise drop a plain layout view, and titleRef would have no native view to measure. Each
    // isFullCompany check also narrows the type for the sections inside it.
    return (
      <Box
        paddingHorizontal="screenPadding"
        gap="contentMarginLg"
        backgroundColor="background"
        {...rest}
        style={[containerStyles.profile, style]}
      >
        <Box gap="relatedContentMarginLg">
          <Box
            flexDirection="row"
            flexWrap="wrap"
            justifyContent="flex-end"
            gap="relatedContentMargin"
            style={{ paddingLeft: AVATAR_MAX_SIZE }}
          >
            <CompanyConnectButton company={company} />
            <CompanyFollowButton company={company} />
          </Box>
          <Box ref={titleRef} collapsable={false}>
            <Text role="heading" variant="bodyLgBold" text={company.name} numberOfLines={2} />
          </Box>
          <Text variant="bodyMd" text={company.profile.oneliner} />
        </Box>
        {isFullCompany(company) && (
          <AnimatedBox {...late}>
            <CompanyAbout company={company} />
            <FunFacts company={company} />
            <CompanyContact company={company} />
          </AnimatedBox>
        )}
        <CompanyProfileDetailLocations company={company} />
        <CompanyPerks company={company} />
        <EmploymentTypesSection profile={company.profile} />
        {isFullCompany(company) && (
          <AnimatedBox {...late}>
            <CompanySubjectAreas company={company} />
            <TagsSection company={company} />
          </AnimatedBox>
        )}
        <CompanyOffersSection company={company} />
        <CompanyJobs company={company} />
      </Box>
    )
  },
)
