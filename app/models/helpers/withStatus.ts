/*
 * Keeps an operation status and an error code in two observable boxes. They are created in the
 * call, so each node extended this way has its own pair, which the view accessors and the actions
 * share.
 */
import { observable } from "mobx"
import type { OperationStatus } from "./status"

/** Gives a whole model one status of its own, outside snapshots. */
export const withStatus = () => {
  const status = observable.box<OperationStatus>("idle")
  const errorCode = observable.box<string | undefined>()

  return {
    views: {
      get status(): OperationStatus {
        return status.get()
      },
      set status(value: OperationStatus) {
        status.set(value)
      },
      get errorCode(): string | undefined {
        return errorCode.get()
      },
      set errorCode(value: string | undefined) {
        errorCode.set(value)
      },
    },
    actions: {
      setStatus(value: OperationStatus) {
        status.set(value)
      },
      resetErrorCode() {
        errorCode.set(undefined)
      },
    },
  }
}
