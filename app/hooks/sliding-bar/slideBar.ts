import { EXTENSION_HEIGHT } from "@/theme/ThemeIndex"

type ScrollPosition = { y: number; contentHeight: number; scrollViewHeight: number }

/** How far a list has been scrolled, without what it gives way beyond its ends. */
export const getScrolledDistance = ({ y, contentHeight, scrollViewHeight }: ScrollPosition) => {
  "worklet"
  return Math.min(Math.max(y, 0), Math.max(contentHeight - scrollViewHeight, 0))
}

/** How far the bar over a list is slid up once the list has been scrolled by a distance, which is negative upwards. */
export const slideBar = (slide: number, distance: number) => {
  "worklet"
  return Math.min(Math.max(slide + distance, 0), EXTENSION_HEIGHT)
}
