/*
 * Draws a row with one dot for each page of the surrounding pager.
 */
import { Box } from "@/components/box/Box"
import { usePagerContext } from "./PagerContext"
import { PaginationIndicator } from "./PaginationIndicator"

export const Pagination = () => {
  // Without a pager around it the count is 0 and the row stays empty.
  const { pageCount } = usePagerContext()
  return (
    <Box aria-hidden flexDirection="row" justifyContent="center" gap="relatedContentMarginLg">
      {Array.from({ length: pageCount }, (_, index) => (
        <PaginationIndicator key={index} index={index} />
      ))}
    </Box>
  )
}
