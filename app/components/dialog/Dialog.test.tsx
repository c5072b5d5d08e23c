import { act } from "@testing-library/react-native"

import { installBackButton } from "@/platform/backButton/backButton.fixture"
import { showTestScreen } from "@/utils/navigation/showTestScreen"

import { Dialog } from "./Dialog"

test("the back button closes a dialog, also while another screen covers the one that has opened it", async () => {
  const pressBack = installBackButton()
  const onDismiss = jest.fn()
  const { cover } = showTestScreen(() => <Dialog onDismiss={onDismiss} />)
  await cover()
  await act(async () => void pressBack())
  expect(onDismiss).toHaveBeenCalledTimes(1)
})
