/** For `sort`: the lowest index first. */
export const sortByIndex = (a: { index: number }, b: { index: number }) => a.index - b.index
