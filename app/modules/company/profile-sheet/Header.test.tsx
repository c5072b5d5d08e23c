/*
 * Checks where the header's logo, bar and title stand for given pan and scroll values. Each row
 * renders the real header with fixed shared values, works out the visible circle from its animated
 * style, and compares that with the expected figures.
 */
import { render, screen } from "@testing-library/react-native"
import { getAnimatedStyle, makeMutable } from "react-native-reanimated"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import type { Company } from "@/models/company/CompanyModel"
import { COVER_IMG_HEIGHT as C } from "@/theme/ThemeIndex"
import { Header } from "./Header"

const company = { name: "Kvarnby Banken", logo: { get: () => ({ uri: "logo" }) } } as unknown as Company

type Move = { translateX: number; translateY: number; scale: number }
type Style = { top: number; left: number; opacity: number; transform: object[] }

/** The circle as it is seen: its diameter and where its edges lie in the sheet. */
const drawHeader = (pan: number, scroll: number) => {
  render(<Header company={company} panProgress={makeMutable(pan)} scrollProgress={makeMutable(scroll)} />, {
    wrapper: ThemeWrapper,
  })
  const styleOf = (id: string) => getAnimatedStyle(screen.getByTestId(id) as never) as Style
  const { top, left, transform } = styleOf("sheet-logo")
  // Merges the list of transforms into one object, which works as long as no kind of transform
  // occurs twice.
  const { translateX, translateY, scale }: Move = Object.assign({}, ...transform)
  // Scaling is about the centre, so each edge moves in by half of the lost size. At 83 of 104 that
  // is 10.5, the amount added to the top in the first row.
  const margin = (104 - 104 * scale) / 2
  return {
    size: 104 * scale,
    left: left + translateX + margin,
    top: top + translateY + margin,
    bar: styleOf("sheet-title-bar").opacity,
    title: styleOf("sheet-title").opacity,
  }
}

test.each([
  ["low", 0, 0, { size: 83, left: 18, top: C - 54 - C / 2 - 19 + 10.5, bar: 0, title: 0 }],
  ["fully open", 1, 0, { size: 104, left: 18, top: C - 54, bar: 0, title: 0 }],
  ["just before the cover has left", 1, C - 76, { bar: 0, title: 0 }],
  ["as the cover has left", 1, C - 75, { size: 50, top: 75, bar: 1, title: 0 }],
  ["as the company's name leaves", 1, C + 6, { bar: 1, title: 0 }],
  ["once the name has left", 1, C + 14, { bar: 1, title: 1 }],
])("stands with its sheet: %s", (_, pan, scroll, expected) => {
  const seen = drawHeader(pan, scroll)
  for (const [name, value] of Object.entries(expected)) {
    // Wrapped in an object so that a failure names its field. Fields a row leaves out aren't
    // checked.
    expect({ [name]: seen[name as keyof typeof seen] }).toEqual({ [name]: expect.closeTo(value, 5) })
  }
})
