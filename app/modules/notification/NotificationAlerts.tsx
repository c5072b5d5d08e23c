import { observer } from "mobx-react-lite"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { AlertOrchestrator } from "./AlertOrchestrator"

/** Tells of what happens while the app is open. */
export const NotificationAlerts = observer(() => {
  const { alerts } = useStores().notificationStore
  const [newest] = alerts
  return newest ? <AlertOrchestrator newest={newest} alerts={alerts} /> : null
})
