/**
 * Picks the size of a count marker from the first row whose lower bound the count reaches, so rows
 * must run from high to low. A count of 9 stops at 8 and gets diameter 38; 3 reaches none and gets
 * 30.
 */
const sizes = [
  { from: 50, diameter: 54, fontSize: 19 },
  { from: 25, diameter: 50, fontSize: 18 },
  { from: 15, diameter: 46, fontSize: 17 },
  { from: 10, diameter: 42, fontSize: 16 },
  { from: 8, diameter: 38, fontSize: 16 },
  { from: 4, diameter: 34, fontSize: 15 },
]
const smallest = { diameter: 30, fontSize: 14 }

/** The size of a count marker. */
export const markerStyle = (count: number) => {
  const { diameter, fontSize } = sizes.find(({ from }) => count >= from) ?? smallest
  return { diameter, fontSize }
}
