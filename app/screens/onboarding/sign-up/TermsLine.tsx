/*
 * Shows a line of text followed by a link that opens the terms and conditions; the two wrap onto
 * separate rows where the width is too small.
 */
import { useNavigation } from "@react-navigation/native"
import { Box, Pressable, Text } from "@/components/ComponentsIndex"
import type { BoxProps } from "@/components/box/Box"

/**
 * The caller's props are spread last and so win over the row layout set here. `children` is left
 * out because the content is fixed.
 */
export const TermsLine = (props: Omit<BoxProps, "children">) => {
  const navigation = useNavigation()
  return (
    <Box flexDirection="row" flexWrap="wrap" columnGap="relatedContentMarginSm" {...props}>
      <Text
        tx="onboarding.set-password.terms-and-condtions.part-1:info-text"
        variant="bodySm"
        color="textSecondary"
      />
      <Pressable role="link" hitSlop={12} onPress={() => navigation.navigate("termsAndConditions")}>
        <Text
          tx="onboarding.set-password.terms-and-condtions.part-2:link-text"
          variant="bodySm"
          color="link"
        />
      </Pressable>
    </Box>
  )
}
