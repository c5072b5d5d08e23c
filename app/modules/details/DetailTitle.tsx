import type { Ref } from "react"
import type { View } from "react-native"
import { Box, Text } from "@/components/ComponentsIndex"

type DetailTitleProps = { title: string; titleRef?: Ref<View>; age: string }

/** What a job or an offer is called, and how long ago it was published. */
export const DetailTitle = ({ title, titleRef, age }: DetailTitleProps) => (
  <Box gap="relatedContentMarginSm">
    <Box ref={titleRef} collapsable={false}>
      <Text role="heading" variant="bodyLgBold" text={title} />
    </Box>
    <Text variant="bodySm" color="textSecondary" text={age} />
  </Box>
)
