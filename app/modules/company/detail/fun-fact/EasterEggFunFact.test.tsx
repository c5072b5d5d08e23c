/*
 * Tests how a pressed fun fact hands over to its modal and comes back, with fake timers and a
 * mocked measurement. A small profile model holds the status that the component reads and sets,
 * and the test screen's uncover stands for the modal closing.
 */
import { act, fireEvent, screen } from "@testing-library/react-native"
import { types } from "mobx-state-tree"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import type { CompanyWithProfile } from "@/models/company/CompanyModel"
import { EasterEggStatusModel } from "@/models/ui/EasterEggStatusModel"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { EasterEggFunFact } from "./EasterEggFunFact"
import { measureInWindow } from "./measureInWindow"

jest.mock("./measureInWindow")

/**
 * A real state tree node, so that the observer redraws on a change of status. Such nodes may be
 * changed only in actions, hence the setter.
 */
const ProfileModel = types.model({ easterEggStatus: EasterEggStatusModel }).actions((self) => ({
  setEasterEggStatus(status: typeof self.easterEggStatus) {
    self.easterEggStatus = status
  },
}))
const layout = { left: 16, top: 300, width: 358, height: 26 }
/**
 * The async act also lets pending promises settle and React redraw, which advancing the timers
 * alone would not do.
 */
const wait = (time: number) => act(async () => jest.advanceTimersByTime(time))

/**
 * The flag is set before rendering because the component reads it as it renders.
 */
const show = (isOn = true) => {
  __FLAGS__.PLG_FUN_FACT = isOn
  const profile = ProfileModel.create()
  const company = { key: "partner", profile } as unknown as CompanyWithProfile
  const page = showTestScreen(
    () => (
      <ThemeWrapper>
        <EasterEggFunFact company={company} funFact="We tilt" />
      </ThemeWrapper>
    ),
    "funFact",
  )
  return { ...page, profile }
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  __FLAGS__.PLG_FUN_FACT = false
  jest.useRealTimers()
})

test("a pressed fact leaves its place to the modal, and is back when that closes in any way", async () => {
  jest.mocked(measureInWindow).mockResolvedValue(layout)
  const page = show()
  fireEvent.press(screen.getByRole("button"))
  // Lets the measurement's promise settle first, as the delay's timer is set only after it. The
  // 500 ms that follow then run that timer out.
  await wait(0)
  await wait(500)
  expect(page.profile.easterEggStatus).toBe("searching")
  expect(screen.queryByText("We tilt")).toBeNull()

  page.uncover()
  expect(page.profile.easterEggStatus).toBe("hidden")
  screen.getByText("We tilt")

  // This time the modal closes before the 500 ms are over. The timer must be cleared on return, or
  // the fact would vanish with no modal open.
  fireEvent.press(screen.getByRole("button"))
  await wait(0)
  page.uncover()
  await wait(500)
  expect(page.profile.easterEggStatus).toBe("hidden")
})

// Without a layout no timer is set, so the status is still hidden after the full delay.
test("a fact that can't be measured stays in its place", async () => {
  jest.mocked(measureInWindow).mockResolvedValue(null)
  const page = show()
  fireEvent.press(screen.getByRole("button"))
  await wait(500)
  expect(page.profile.easterEggStatus).toBe("hidden")
})

test("without the feature the fact is like any other", () => {
  show(false)
  screen.getByText("We tilt")
  expect(screen.queryByRole("button")).toBeNull()
})
