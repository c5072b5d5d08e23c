/*
 * Checks the order of steps when a location card is pressed, and that a failing caller stops the
 * maps service from opening. openUrl is mocked for both tests, so no real link is followed.
 */
import { render, screen, userEvent } from "@testing-library/react-native"
import { openUrl } from "@/platform/urlOpener/openUrl"
import { logger } from "@/utils/logger/LoggerIndex"
import { ThemeWrapper } from "../ThemeWrapper"
import { LocationCard, type LocationCardProps } from "./LocationCard"

jest.mock("@/platform/urlOpener/openUrl", () => ({ openUrl: jest.fn() }))

const location = { coordinates: { latitude: 59.33, longitude: 18.07 }, address: "Drottninggatan 1" }
const renderCard = (props: Partial<LocationCardProps> = {}) =>
  render(<LocationCard location={location} {...props} />, { wrapper: ThemeWrapper })

test("opens the maps service once the caller is ready", async () => {
  const steps: string[] = []
  // Records the URL in the same list as the two callbacks, so one comparison covers both the order
  // and the address, latitude before longitude.
  jest.mocked(openUrl).mockImplementation(async (url) => void steps.push(url))
  renderCard({
    onRedirect: async () => steps.push("before"),
    onRedirectSuccess: () => steps.push("after"),
  })
  await userEvent.press(screen.getByText("Drottninggatan 1"))
  expect(steps).toEqual(["before", expect.stringContaining("query=59.33,18.07"), "after"])
})

test("opens nothing when the caller fails", async () => {
  // Both tests share the mock, and a call left over from the one above would break the check
  // below.
  jest.mocked(openUrl).mockClear()
  const logged = jest.spyOn(logger, "error").mockImplementation(() => {})
  const error = new Error("no")
  renderCard({ onRedirect: () => Promise.reject(error) })
  await userEvent.press(screen.getByText("Drottninggatan 1"))
  expect(openUrl).not.toHaveBeenCalled()
  expect(logged).toHaveBeenCalledWith(error, "Error on location card redirect")
})
