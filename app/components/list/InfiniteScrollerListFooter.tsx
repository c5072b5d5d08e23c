/*
 * Shows a spinner below the list while a further page loads, inside a `LoadFailure` that gets its
 * status and retry functions from the context.
 */
import { Spinner } from "@/components/spinner/Spinner"
import { useInfiniteScrollerContext } from "./InfiniteScrollerContext"
import { LoadFailure } from "./LoadFailure"

export const InfiniteScrollerListFooter = () => {
  const { showFooter, nextPage } = useInfiniteScrollerContext()
  return (
    <LoadFailure {...nextPage}>
      {showFooter && <Spinner marginTop="containerPaddingSm" marginBottom="containerPaddingMd" />}
    </LoadFailure>
  )
}
