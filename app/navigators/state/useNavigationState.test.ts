/*
 * Feeds hand-made states to the handler that useNavigationState returns, and checks what reaches
 * analytics and the log. A repeated screen name must add no entry, and the session id must not
 * appear in either.
 */
import { renderHook } from "@testing-library/react-native"
import { logger } from "@/utils/logger/LoggerIndex"
import { useNavigationState } from "./useNavigationState"

const at = (name: string, params?: object) =>
  ({ index: 0, routes: [{ key: name, name, params }] }) as unknown as Parameters<
    ReturnType<typeof useNavigationState>["onNavigationStateChange"]
  >[0]

test("logs each change of screen once, and never a scan session", () => {
  const logScreen = jest.spyOn(logger.analytics, "logScreen").mockResolvedValue()
  const log = jest.spyOn(logger, "log")
  const { result } = renderHook(useNavigationState)
  const { onNavigationStateChange, initialState } = result.current

  onNavigationStateChange(at("ticketScanner", { activityKey: "a", sessionId: "secret-session" }))
  // Same name with other params: the hook compares names alone, so this one isn't logged.
  onNavigationStateChange(at("ticketScanner", { activityKey: "b" }))
  onNavigationStateChange(at("landingPage"))

  expect(initialState).toBeUndefined()
  // The masked sessionId arrives as true, which tells that there was one but not its value. The
  // path is empty because no navigator surrounds the route.
  expect(logScreen.mock.calls).toEqual([
    [{ screen_name: "ticketScanner", screen_path: "", activity_key: "a", session_id: true }],
    [{ screen_name: "landingPage", screen_path: "" }],
  ])
  expect(log).toHaveBeenCalledWith("Current screen: landingPage", { screen_path: "" })
  expect(JSON.stringify(log.mock.calls)).not.toContain("secret-session")
})
