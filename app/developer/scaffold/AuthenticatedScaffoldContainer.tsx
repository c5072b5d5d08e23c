import type { PropsWithChildren } from "react"
import { observer } from "mobx-react-lite"
import { useStores } from "@/models/root-store/RootStoreIndex"

/** Holds back what needs an account until there is one. */
export const AuthenticatedScaffoldContainer = observer(({ children }: PropsWithChildren) =>
  useStores().accountService.hasAccount ? <>{children}</> : null,
)
