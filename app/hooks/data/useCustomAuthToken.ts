import { useStores } from "@/models/root-store/RootStoreIndex"

import { useData } from "./useData"

/** The token that signs the student in to the web dashboard, kept fresh. */
export const useCustomAuthToken = () => {
  const { authService } = useStores()
  const { customAuthToken, getCustomAuthToken } = authService
  const { loading } = useData({ fetcher: getCustomAuthToken, useLoadingState: !customAuthToken })
  return { customAuthToken, loading }
}
