/**
 * For a plain list that tells of a page's failure at its end. That changes the list's length, which brings its end near
 * again: the page is asked for again when the user goes on.
 */
export const getPagingHandlers = (hasFailed: () => boolean, getNextPage: () => void) => ({
  onEndReached: () => {
    if (!hasFailed()) getNextPage()
  },
  onScrollBeginDrag: () => {
    if (hasFailed()) getNextPage()
  },
})
