import type { Ref } from "react"
import type { View } from "react-native"
import { observer } from "mobx-react-lite"
import { Box, Text } from "@/components/ComponentsIndex"
import type { BoxProps } from "@/components/box/Box"
import type { CompanyWithProfile } from "@/models/company/CompanyModel"
import { containerStyles } from "@/theme/ThemeIndex"

export type CompanyProfileDetailProps = Omit<BoxProps, "children"> & {
  company: CompanyWithProfile
  /** The company's name, for the header that shows it once this one has scrolled away. */
  titleRef?: Ref<View>
}

/** What a student sees of a company, under its cover. What needs the full record comes once that is loaded. */
export const CompanyProfileDetail = observer(
  ({ company, titleRef, style, ...rest }: CompanyProfileDetailProps) => (
    <Box
      paddingHorizontal="screenPadding"
      gap="contentMarginLg"
      backgroundColor="background"
      {...rest}
      style={[containerStyles.profile, style]}
    >
      <Box gap="relatedContentMarginLg">
        <Box ref={titleRef} collapsable={false}>
          <Text role="heading" variant="bodyLgBold" text={company.name} numberOfLines={2} />
        </Box>
        <Text variant="bodyMd" text={company.profile.oneliner} />
      </Box>
    </Box>
  ),
)
