/** Phones draw pictures by themselves. */
export const installPictureStyles = () => {}
