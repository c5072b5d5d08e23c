/*
 * Starts the walk at the student's own school, and renders again when the account brings one.
 */
import { observer } from "mobx-react-lite"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { ExplorerNode } from "./ExplorerNode"

export const SchoolDetail = observer(() => {
  const { account } = useStores().accountService
  return <ExplorerNode zyrNode={account?.studentAppWorkspace?.school} />
})
