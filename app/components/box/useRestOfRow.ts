import { useTextScale } from "@/components/input/useTextScale"

/**
 * For texts in a row that wraps: they take what the others leave of it. Where that is less than the width, which
 * grows with the system's text size, they get a line of their own.
 */
export const useRestOfRow = (minWidth: number) => ({
  flexGrow: 1,
  flexShrink: 1,
  flexBasis: minWidth * useTextScale(),
})
