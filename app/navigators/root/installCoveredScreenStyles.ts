/** Phones keep the layout of covered screens by themselves. */
export const installCoveredScreenStyles = () => {}
