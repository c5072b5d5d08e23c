/*
 * Shows the sender and the receiver above the support form, as in a letter: the account's own
 * email address and a translated name for support.
 */
import { observer } from "mobx-react-lite"
import { Box, Separator, Text } from "@/components/ComponentsIndex"
import { useTextScale } from "@/components/input/useTextScale"
import type { TextContent } from "@/components/text/textContent"
import type { TxKeyPath } from "@/i18n/I18nIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"

/**
 * A minimum shared by both labels, so that the values line up unless a label is wider. It grows
 * with the user's text: at a scale of 1.5 it becomes 60.
 */
const LABEL_WIDTH = 40

const Row = ({ labelTx, ...value }: TextContent & { labelTx: TxKeyPath }) => (
  <Box flexDirection="row" paddingVertical="containerPaddingMd" gap="relatedContentMarginLg">
    <Text tx={labelTx} variant="bodySm" color="textSecondary" minWidth={LABEL_WIDTH * useTextScale()} />
    <Text {...value} variant="bodySm" color="textSecondary" flexShrink={1} />
  </Box>
)

/** Who writes to whom. */
export const SupportAddresses = observer(() => (
  <Box paddingHorizontal="containerPaddingXl" paddingTop="containerPaddingSm">
    <Row labelTx="settings.support.sender:label" text={useStores().accountService.account?.email} />
    <Separator />
    <Row labelTx="settings.support.receiver:label" tx="settings.support.receiver-name" />
  </Box>
))
