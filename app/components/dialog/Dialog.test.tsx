/*
 * Checks that a dialog opened by a covered screen still answers the back button, and does so once.
 */
import { act } from "@testing-library/react-native"
import { useState } from "react"

import { installBackButton } from "@/platform/backButton/backButton.fixture"
import { showTestScreen } from "@/utils/navigation/showTestScreen"

import { Dialog } from "./Dialog"

test("the back button closes a dialog, also while another screen covers the one that has opened it", async () => {
  const pressBack = installBackButton()
  const onDismiss = jest.fn()
  // The screen puts its own setter here on each render, so the test can open the dialog after the
  // cover is up.
  let open = () => {}
  const { cover } = showTestScreen(function Screen() {
    const [isOpen, setIsOpen] = useState(false)
    open = () => setIsOpen(true)
    return isOpen && <Dialog onDismiss={onDismiss} />
  })
  await cover()
  await act(async () => open())
  await act(async () => void pressBack())
  expect(onDismiss).toHaveBeenCalledTimes(1)
})
