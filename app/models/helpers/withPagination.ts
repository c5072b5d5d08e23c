import { observable } from "mobx"

type Options = {
  offsetIncrement?: number
  initialOffsetIncrement?: number
  /** Only the first list of the whole run starts with a page of the initial size. */
  isFirstPageShared?: boolean
}

const createPhase = () => observable({ isFirstPage: true })

/** Reads a server's list page by page. How far it has come is kept beside the node's data and never saved. */
export const withPagination = ({
  offsetIncrement = 20,
  initialOffsetIncrement = offsetIncrement,
  isFirstPageShared = false,
}: Options = {}) => {
  const sharedPhase = isFirstPageShared ? createPhase() : undefined

  return () => {
    const pager = observable({ currentOffset: 0, onLastPage: false })
    const phase = sharedPhase ?? createPhase()
    const pageSize = () => (phase.isFirstPage ? initialOffsetIncrement : offsetIncrement)

    return {
      views: {
        get currentOffset(): number {
          return pager.currentOffset
        },
        set currentOffset(offset: number) {
          pager.currentOffset = offset
        },
        /** The size of the next page to ask for. */
        get offsetIncrement(): number {
          return pageSize()
        },
        get onLastPage(): boolean {
          return pager.onLastPage
        },
        set onLastPage(isLast: boolean) {
          pager.onLastPage = isLast
        },
      },
      actions: {
        flipPage(received: number, askedFor = pageSize()) {
          if (received < askedFor) pager.onLastPage = true
          pager.currentOffset += received
          phase.isFirstPage = false
        },
        reread(startWithFirstPage = false) {
          pager.currentOffset = 0
          pager.onLastPage = false
          if (startWithFirstPage) phase.isFirstPage = true
        },
      },
    }
  }
}
