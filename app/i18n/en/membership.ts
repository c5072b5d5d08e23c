export const membership = {}
