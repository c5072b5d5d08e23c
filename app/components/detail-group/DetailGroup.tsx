/*
 * Renders a section with an optional heading above its content, or nothing while it has no
 * content. Layout properties are split between the outer frame and a box around the children, so
 * that they don't disturb the heading. All of it sits in a record context made from the caller's
 * value.
 */
import { Children, type ReactNode } from "react"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { Box, type BoxProps } from "@/components/box/Box"
import { useRestOfRow } from "@/components/box/useRestOfRow"
import { useTextScale } from "@/components/input/useTextScale"
import { Text } from "@/components/text/Text"
import { useLateEntrance } from "@/components/transitions/useLateEntrance"
import type { TxKeyPath, TxOptions } from "@/i18n/I18nIndex"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { splitBodyLayout } from "./splitBodyLayout"
import { ViewAll } from "./ViewAll"

export type DetailGroupProps = Omit<BoxProps, "children"> & {
  title?: string
  titleTx?: TxKeyPath
  titleTxOptions?: TxOptions
  /**
   * Part of the heading's row, so it shows only together with a title.
   */
  RightElement?: ReactNode
  children?: ReactNode
  recordContext?: string | string[]
}

const DetailGroupBase = (props: DetailGroupProps) => {
  const { title, titleTx, titleTxOptions, RightElement, children, recordContext, ...rest } = props
  // This and the following hooks must run before the early return, or their number would change
  // once content arrives.
  const restOfRow = useRestOfRow(110)
  // Enlarged text isn't shrunk to fit, which would undo the user's setting; a long title is cut
  // off instead.
  const hasLargeText = useTextScale() > 1
  // Children.toArray drops null, undefined and booleans, so a condition that yields false counts
  // as empty. An element that itself renders nothing still counts as content.
  const isEmpty = Children.toArray(children).length === 0
  const entering = useLateEntrance(!isEmpty)
  if (isEmpty) return null

  // Only the animated box gets the entrance. Changing between the two types would mount the
  // children anew and lose their state.
  const Frame = entering ? AnimatedBox : Box
  // When there is no layout for the body, the children go straight into the frame without another
  // box.
  const { bodyLayout, box } = splitBodyLayout(rest)
  return (
    <RecordContextProvider context={recordContext}>
      <Frame {...(entering && { entering })} {...box}>
        {(title || titleTx) && (
          <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="relatedContentMarginSm">
            <Box {...restOfRow}>
              <Text
                role="heading"
                tx={titleTx}
                txOptions={titleTxOptions}
                text={title}
                variant="bodyMdBold"
                lineHeight={20.8}
                numberOfLines={1}
                adjustsFontSizeToFit={!hasLargeText}
                minimumFontScale={0.9}
              />
            </Box>
            {RightElement}
          </Box>
        )}
        {bodyLayout ? <Box {...bodyLayout}>{children}</Box> : children}
      </Frame>
    </RecordContextProvider>
  )
}

/** A titled section of a screen. What it holds may come later: it fades in then. Its layout properties are the body's; the heading stays as it is. */
export const DetailGroup = Object.assign(DetailGroupBase, { ViewAll })
