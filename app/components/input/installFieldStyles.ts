/** Phones draw nothing of their own around a text input. */
export const installFieldStyles = () => {}
