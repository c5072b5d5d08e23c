import { spacing } from "@/theme/ThemeIndex"

export const MOCK_TAB_SIZE = 64
export const MOCK_TAB_RADIUS = MOCK_TAB_SIZE / 2
export const MOCK_TAB_BAR_PADDING_TOP = spacing.containerPaddingLg
export const MOCK_TAB_BAR_PADDING_BOTTOM = spacing.containerPaddingMd

/** The real bar has five slots, with the home tab in the middle. */
const SLOT_COUNT = 5
const HOME_SLOT = 2

/** Where the mock tabs stand, from the left, and where the real ones are that they end on. */
export const getGeometry = (windowWidth: number, tabCount: number) => {
  const gap = (windowWidth - tabCount * MOCK_TAB_SIZE) / (tabCount + 1)
  const slotWidth = windowWidth / SLOT_COUNT
  const toSlot = (index: number) => (index < HOME_SLOT ? index : index + 1)

  return Array.from({ length: tabCount }, (_, index) => ({
    x: gap + index * (MOCK_TAB_SIZE + gap),
    endX: toSlot(index) * slotWidth + (slotWidth - MOCK_TAB_SIZE) / 2,
  }))
}
