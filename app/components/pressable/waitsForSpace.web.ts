/**
 * For radio buttons that do more than change a value, such as closing the menu around them: arrow keys only lead to
 * them, and Space chooses.
 */
export const waitsForSpace: object = { dataSet: { waitsForSpace: true } }
