/*
 * Shows one text in a bordered box under a large icon, in one of two forms. A failure is an alert
 * with a cross; a code has a tick and an introducing line, and can be selected so that it can be
 * copied by hand.
 */
import { StyleSheet } from "react-native"
import { Box, Icon, Text } from "@/components/ComponentsIndex"

const ICON_SIZE = 72

type OfferCodeBoxProps = {
  /** The code, or why there is none. */
  text: string
  /**
   * Left out, it counts as false, so the text is presented as a code.
   */
  hasFailed?: boolean
}

export const OfferCodeBox = ({ text, hasFailed = false }: OfferCodeBoxProps) => (
  <Box alignItems="center" gap="contentMarginMd">
    <Icon
      solid
      name={hasFailed ? "x-circle" : "check-circle"}
      size={ICON_SIZE}
      color={hasFailed ? "iconAlert" : "statusSuccessDot"}
    />
    <Box
      alignSelf="stretch"
      alignItems="center"
      gap="relatedContentMargin"
      padding="containerPaddingLg"
      borderWidth={1}
      borderColor="separator"
      borderRadius="s"
    >
      {hasFailed ? (
        <Text role="alert" text={text} textAlign="center" />
      ) : (
        <>
          <Text tx="offers.code-screen.here-is-your-code:info-text" textAlign="center" />
          <Text selectable text={text} variant="bodyLgBold" textAlign="center" style={styles.code} />
        </>
      )}
    </Box>
  </Box>
)

/** Browsers break a long word only where its text has a limit. */
const styles = StyleSheet.create({ code: { maxWidth: "100%" } })
