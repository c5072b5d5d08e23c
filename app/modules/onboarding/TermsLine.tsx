/*
 * Draws a text and a link in one row that wraps when it runs out of width. A press on the link
 * navigates to the `termsAndConditions` screen.
 */
import { useNavigation } from "@react-navigation/native"
import { Box, Pressable, Text } from "@/components/ComponentsIndex"
import type { BoxProps } from "@/components/box/Box"
import type { TxKeyPath } from "@/i18n/I18nIndex"

/**
 * `children` is left out because the two texts fill the box. The other box props are spread last,
 * so a caller can override the row layout.
 */
type TermsLineProps = Omit<BoxProps, "children"> & { textTx: TxKeyPath; linkTx: TxKeyPath }

/** A small text that ends with a link to the terms and conditions. */
export const TermsLine = ({ textTx, linkTx, ...rest }: TermsLineProps) => {
  const navigation = useNavigation()
  return (
    <Box flexDirection="row" flexWrap="wrap" columnGap="relatedContentMarginSm" {...rest}>
      <Text tx={textTx} variant="bodySm" color="textSecondary" />
      <Pressable role="link" hitSlop={12} onPress={() => navigation.navigate("termsAndConditions")}>
        <Text tx={linkTx} variant="bodySm" color="link" />
      </Pressable>
    </Box>
  )
}
