/** Phones have no test handle. */
export const installTestHandle = () => {}
