/*
 * Prints a few selectable lines that identify the app, the moment, the device and the account.
 */
import dayjs from "dayjs"
import { observer } from "mobx-react-lite"
import { Box } from "@/components/box/Box"
import { Text } from "@/components/text/Text"
import { APP_VERSION } from "@/config/buildSettings"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { DEVICE_PLATFORM, OS_VERSION } from "@/platform/device/device"
import { useUpdates } from "@/platform/updates/updates"

/** What support asks for: the running code, the time, the device and the account. */
export const Diagnostics = observer(() => {
  const { accountService } = useStores()
  const { currentlyRunning } = useUpdates()
  // The time is that of the render. Without an account the last entry is undefined and is skipped
  // below, and without an update ID the first line is just the version. The lines double as React
  // keys, so no two may be equal.
  const lines = [
    `${APP_VERSION} ${currentlyRunning.updateId ?? ""}`,
    dayjs().format(),
    `${DEVICE_PLATFORM} ${OS_VERSION}`,
    accountService.account?.uid,
  ]
  return (
    <Box>
      {lines.map(
        (line) => line && <Text key={line} selectable text={line} variant="bodyXs" color="textLight" />,
      )}
    </Box>
  )
})
