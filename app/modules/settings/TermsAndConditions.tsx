/*
 * Stacks a centred link, which navigates to the terms screen, on top of the version info. The
 * caller's box props go to the outer box, so the place where it is used decides the spacing around
 * both, but can't replace the content.
 */
import { useNavigation } from "@react-navigation/native"
import { Box, Pressable, Text, VersionInfo } from "@/components/ComponentsIndex"
import type { BoxProps } from "@/components/box/Box"

/** The way to the terms, with the app's version below. */
export const TermsAndConditions = (props: Omit<BoxProps, "children">) => {
  const navigation = useNavigation()
  const goToTermsAndConditions = () => navigation.navigate("termsAndConditions")
  return (
    <Box {...props}>
      <Pressable
        role="link"
        alignSelf="center"
        marginBottom="relatedContentMarginLg"
        hitSlop={{ top: 12, bottom: 12, left: 8, right: 8 }}
        onPress={goToTermsAndConditions}
      >
        <Text tx="button.terms-and-conditions" variant="bodySmBold" color="link" />
      </Pressable>
      <VersionInfo />
    </Box>
  )
}
