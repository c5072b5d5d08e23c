/** Phones have no history that could end before the app's own. */
export const keepWayBack = () => {}
