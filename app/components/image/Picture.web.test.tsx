/*
 * Calls the error handler of the web picture's `img` by hand and expects a message that contains
 * the address.
 */
import { render, screen } from "@testing-library/react-native"
import { Picture } from "./Picture.web"

test("a picture that fails to load says so", () => {
  const onError = jest.fn()
  render(<Picture source="https://kivo.test/missing.png" onError={onError} />)
  screen.UNSAFE_getByProps({ loading: "lazy" }).props.onError()
  expect(onError).toHaveBeenCalledWith({ error: expect.stringContaining("missing.png") })
})
