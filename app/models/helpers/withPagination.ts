import { observable } from "mobx"

type PageSizes = { offsetIncrement?: number; initialOffsetIncrement?: number }

/** Reads a server's list page by page. How far it has come is kept beside the node's data and never saved. */
export const withPagination =
  ({ offsetIncrement = 20, initialOffsetIncrement = offsetIncrement }: PageSizes = {}) =>
  () => {
    const pager = observable({ currentOffset: 0, onLastPage: false, isFirstPage: true })
    const pageSize = () => (pager.isFirstPage ? initialOffsetIncrement : offsetIncrement)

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
          pager.isFirstPage = false
        },
        reread(startWithFirstPage = false) {
          pager.currentOffset = 0
          pager.onLastPage = false
          if (startWithFirstPage) pager.isFirstPage = true
        },
      },
    }
  }
