/** Phones keep the screen beneath out of reach until the one above has gone. */
export const ignoreStrayClicks = () => {}
