/*
 * Shows a titled carousel whose items, status and loader all come from the caller. It loads on
 * mounting, and hands the same loader to useAutoRetry and to the carousel's retry. What load
 * resolves to is dropped, so results have to come back through data and status.
 */
import { type ReactElement, useEffect } from "react"
import { observer } from "mobx-react-lite"
import { Box, Carousel, Text } from "@/components/ComponentsIndex"
import { useAutoRetry } from "@/hooks/useAutoRetry"
import type { TxKeyPath } from "@/i18n/I18nIndex"
import type { OperationStatus } from "@/models/helpers/status"
import { spacing } from "@/theme/ThemeIndex"
import { ACCOUNT_SCREEN_GAP } from "./accountScreenLayout"

/**
 * The first card gets no margin, as the padding of the content already sets it off from the edge.
 * Those at index 1 and up get the small one.
 */
type CardLayout = { marginLeft: "contentMarginSm" | undefined }

export type ProfileCollectionProps<Item> = {
  titleTx: TxKeyPath
  descriptionTx?: TxKeyPath
  placeholderTx: TxKeyPath
  data: readonly Item[]
  status: OperationStatus
  load: () => Promise<unknown>
  drawCard: (item: Item, layout: CardLayout) => ReactElement
}

const contentStyle = {
  paddingHorizontal: spacing.screenPadding,
  paddingBottom: spacing.containerPaddingSm,
}

const ProfileCollectionBase = <Item extends { key: string }>({
  titleTx,
  descriptionTx,
  placeholderTx,
  data,
  status,
  load,
  drawCard,
}: ProfileCollectionProps<Item>) => {
  // load has to keep its identity between renders: a new function runs the effect again, so an
  // inline arrow from the caller would load after each render.
  useEffect(() => void load(), [load])
  useAutoRetry(status, () => void load())

  return (
    <Box marginBottom={data.length === 0 ? ACCOUNT_SCREEN_GAP : undefined}>
      <Box marginHorizontal="screenPadding" marginBottom="relatedContentMargin">
        <Text role="heading" variant="bodyMdBold" tx={titleTx} />
        {descriptionTx && <Text variant="bodySm" color="textSecondary" tx={descriptionTx} />}
      </Box>
      <Carousel
        data={data}
        renderItem={({ item, index }) =>
          drawCard(item, { marginLeft: index > 0 ? "contentMarginSm" : undefined })
        }
        {...{ status, placeholderTx }}
        retry={() => void load()}
        contentContainerStyle={contentStyle}
      />
    </Box>
  )
}

/** Something that the student has gathered, in a row of cards. */
export const ProfileCollection = observer(ProfileCollectionBase) as typeof ProfileCollectionBase
