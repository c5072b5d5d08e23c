/*
 * Renders the address row with maps switched off and checks that pressing through it opens an
 * address with the coordinates in it.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react-native"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { ActivityLocationModel } from "@/models/activity/ActivityLocationModel"
import * as maps from "@/platform/map/hasMaps"
import { openUrl } from "@/platform/urlOpener/openUrl"
import { AddressItem } from "./AddressItem"

jest.mock("@/platform/urlOpener/openUrl", () => ({ openUrl: jest.fn() }))

test("a phone without maps names the place, and opens it in a maps app", async () => {
  // Has to come before `render`, since the component reads `hasMaps` while rendering.
  jest.replaceProperty(maps, "hasMaps", false)
  const coordinates = { latitude: 59.3, longitude: 18.1 }
  const link = "https://kivo.test/venue"
  // Has a link as well as coordinates, and the coordinates must win.
  const location = ActivityLocationModel.create({ coordinates, description: null, label: "The yard", link })
  render(<AddressItem location={location} />, { wrapper: ThemeWrapper })

  // The place is folded away at first, so the row is pressed before its link can be found.
  fireEvent.press(screen.getByRole("button", { name: "Address", expanded: false }))
  fireEvent.press(screen.getByRole("link", { name: /Open in maps/ }))
  await waitFor(() => expect(openUrl).toHaveBeenCalledWith(expect.stringContaining("59.3,18.1")))
})
