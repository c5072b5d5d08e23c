/** Shares its short names with the spacing scale, not its values. */
export const borderRadii = { none: 0, xxs: 2, xs: 4, s: 8, ms: 14.5, m: 16, l: 20, xl: 22 }
