/*
 * Checks that `QrCamera` stops passing codes on once `onScanned` is gone, yet keeps a handler on
 * `CameraView`. The mocked view renders nothing, and the test calls the properties it received.
 */
import { render } from "@testing-library/react-native"
import { CameraView } from "expo-camera"

import { QrCamera } from "./QrCamera"

jest.mock("expo-camera", () => ({ CameraView: jest.fn(() => null) }))

const camera = { front: false, ratio: "4:3", onReady: () => {}, onError: () => {} }
/**
 * Gives the properties of the latest render; call it again after `rerender`, as earlier ones hold
 * the old handler.
 */
const getView = () => jest.mocked(CameraView).mock.lastCall![0]
const code = { data: "ticket" } as never

test("ignores codes while scanning is paused, without having the camera start anew", () => {
  const onScanned = jest.fn()
  const { rerender } = render(<QrCamera {...camera} onScanned={onScanned} />)
  getView().onBarcodeScanned?.(code)
  expect(onScanned).toHaveBeenCalledTimes(1)

  rerender(<QrCamera {...camera} />)
  // The library restarts the camera when the handler comes or goes.
  expect(getView().onBarcodeScanned).toBeDefined()
  getView().onBarcodeScanned?.(code)
  expect(onScanned).toHaveBeenCalledTimes(1)
})
