/** Phones' cameras read codes by themselves. */
export const loadQrReader = async () => {}
