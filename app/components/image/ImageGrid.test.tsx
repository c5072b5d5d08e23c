/*
 * Checks where a press on the grid leads, and that a reused card gets another picture. The
 * navigation hook is mocked, so the first test can catch the dispatched action and compare it
 * whole, parameters included. The second test compares the key that reaches `Picture` before and
 * after a rerender.
 */
import { StackActions, useNavigation } from "@react-navigation/native"
import { render, screen, userEvent } from "@testing-library/react-native"
import { ImageSourceModel } from "@/models/value/ImageSourceModel"
import { ThemeWrapper } from "../ThemeWrapper"
import { ImageGrid } from "./ImageGrid"
import { Picture } from "./Picture"

jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  useNavigation: jest.fn(),
}))

const createImages = (count: number) =>
  Array.from({ length: count }, (_, index) => {
    // Just the two sizes that the grid passes on differ by index, so a wrong size or order shows
    // up in the comparison.
    const url = { original: "", sm: "", md: `md-${index}`, lg: "", xl: `xl-${index}` }
    return ImageSourceModel.create({ blurHash: "", url })
  })

test.each([
  [1, "Image 1 of 1", "imageGalleryFullscreen", { activeIndex: 0 }],
  [3, "Image 3 of 3", "imageGalleryFullscreen", { activeIndex: 2 }],
  [5, "Image 2 of 5", "imageGalleryFullscreen", { activeIndex: 1 }],
  [5, "All images", "imageGallery", {}],
])("of %i opens, by %s, the route %s with %o", async (count, name, route, params) => {
  const dispatch = jest.fn()
  jest.mocked(useNavigation).mockReturnValue({ dispatch })
  render(<ImageGrid images={createImages(count)} height={180} />, { wrapper: ThemeWrapper })
  // Five images leave 5 - 3 = 2 without a tile; one and three leave none, so no count is drawn.
  expect(screen.queryByText("+2")).toEqual(count === 5 ? expect.anything() : null)

  await userEvent.press(screen.getByRole("button", { name }))
  const images = Array.from({ length: count }, (_, index) => ({ md: `md-${index}`, xl: `xl-${index}` }))
  expect(dispatch).toHaveBeenCalledWith(StackActions.push(route, { images, ...params }))
})

test("drops the picture of another post when its card is reused", () => {
  const [first, second] = createImages(2)
  const draw = (image = first!) => <ImageGrid images={[image]} height={180} />
  const { rerender } = render(draw(), { wrapper: ThemeWrapper })
  const getKey = () => screen.UNSAFE_getByType(Picture).props.recyclingKey
  const before = getKey()
  // The tile's React key is its index, 0 both times, so it stays mounted and `recyclingKey` has to
  // tell the pictures apart.
  rerender(draw(second))
  expect(getKey()).not.toBe(before)
})
