/*
 * Draws the pager's default footer: the dots, unless they are hidden, and one button that leads
 * through the pages.
 */
import { AnimatedBox, type AnimatedBoxProps } from "@/components/box/AnimatedBox"
import { Button } from "@/components/button/Button"
import { Pagination } from "./Pagination"
import { useNextPage } from "./useNextPage"

export type PagerFooterProps = Omit<AnimatedBoxProps, "children"> & { hidePagination?: boolean }

export const PagerFooter = ({ hidePagination = false, ...rest }: PagerFooterProps) => {
  // Label and action of the button hang on the same isEndReached, so it completes the pager
  // exactly when it says so.
  const { isEndReached, goOn } = useNextPage()
  return (
    <AnimatedBox padding="containerPaddingMd" paddingBottom="containerPaddingLg" {...rest}>
      {!hidePagination && <Pagination />}
      <Button
        tx={isEndReached ? "pager.complete:button-text" : "button.next"}
        marginTop="contentMarginSm"
        onPress={goOn}
      />
    </AnimatedBox>
  )
}
