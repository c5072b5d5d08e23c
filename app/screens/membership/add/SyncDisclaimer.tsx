/*
 * Puts a sentence and a link to the terms in one row. The row wraps, so the link moves to the next
 * line where the two don't fit. The hitSlop lets presses up to 12 points outside the small text
 * count as well.
 */
import { useNavigation } from "@react-navigation/native"
import { Box, Pressable, Text } from "@/components/ComponentsIndex"

/** Tells what becomes of the personal number. */
export const SyncDisclaimer = () => {
  const navigation = useNavigation()
  return (
    <Box flexDirection="row" flexWrap="wrap" columnGap="relatedContentMarginSm">
      <Text
        tx="add-membership-screen.personal-number:disclaimer.part-1:disclaimer-text"
        variant="bodySm"
        color="textSecondary"
      />
      <Pressable role="link" hitSlop={12} onPress={() => navigation.navigate("termsAndConditions")}>
        <Text
          tx="add-membership-screen.personal-number:disclaimer.part-2:link-to-terms-and-conditions"
          variant="bodySm"
          color="link"
        />
      </Pressable>
    </Box>
  )
}
