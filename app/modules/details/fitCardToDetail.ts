import { SEPARATOR_WIDTH } from "@/theme/ThemeIndex"

/** The layout of a card among others in a section: lines between them, and no room to spare above and below. */
export const fitCardToDetail = (index: number, count: number) =>
  ({
    minHeight: undefined,
    paddingTop: index > 0 ? "listItemPadding" : undefined,
    paddingBottom: index < count - 1 ? "listItemPadding" : undefined,
    paddingVertical: undefined,
    borderTopWidth: index > 0 ? SEPARATOR_WIDTH : 0,
    borderTopColor: "separator",
  }) as const
