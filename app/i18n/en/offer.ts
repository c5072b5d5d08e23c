export const offer = {}
