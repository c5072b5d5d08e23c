import { Spinner } from "@/components/spinner/Spinner"
import { useInfiniteScrollerContext } from "./InfiniteScrollerContext"

export const InfiniteScrollerListFooter = () => {
  const { showFooter } = useInfiniteScrollerContext()
  return showFooter && <Spinner marginTop="containerPaddingSm" marginBottom="containerPaddingMd" />
}
