import { WINDOW_HEIGHT } from "@/theme/ThemeIndex"

/** Settings that spare a list from measuring its rows, all of one height. */
export const listOptimizer = (rowHeight: number) => ({
  initialNumToRender: Math.max(10, Math.ceil(WINDOW_HEIGHT / rowHeight)),
  getItemLayout: (_: unknown, index: number) => ({ length: rowHeight, offset: index * rowHeight, index }),
})
