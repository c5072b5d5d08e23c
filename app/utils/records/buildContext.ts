/**
 * Joins the codes in the given order: "cal", "tb" gives "cal_tb".
 */
export const buildContext = (...codes: string[]) => codes.join("_")
