const { history } = window
const { timeOrigin } = performance

const read = (): { place?: number; run?: number } => history.state ?? {}

/**
 * Numbers the places in the browser's history. Not every browser tells where a press has led, nor whether the app itself
 * has moved the page.
 */
export const browserPlaces = {
  /** Of the page that the app shows. The browser may be elsewhere while it moves. */
  shown: 0,
  /** Where the app itself has sent the browser. */
  target: undefined as number | undefined,
  get current() {
    return read().place
  },
  /** A reload keeps the places, and forgets the pages that they stand for. */
  get isForgotten() {
    return read().run !== timeOrigin
  },
}

const pushState = history.pushState.bind(history)
history.pushState = (state, ...address) => {
  browserPlaces.shown += 1
  pushState({ ...state, place: browserPlaces.shown, run: timeOrigin }, ...address)
}

const replaceState = history.replaceState.bind(history)
history.replaceState = (state, ...address) => {
  const place = browserPlaces.current ?? browserPlaces.shown
  replaceState({ ...state, place, run: timeOrigin }, ...address)
}

const go = history.go.bind(history)
history.go = (steps = 0) => {
  browserPlaces.target = (browserPlaces.current ?? browserPlaces.shown) + steps
  go(steps)
}
