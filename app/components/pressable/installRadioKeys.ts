/** Phones have no such keys. */
export const installRadioKeys = () => {}
