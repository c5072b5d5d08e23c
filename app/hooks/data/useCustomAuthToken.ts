import { useStores } from "@/models/root-store/RootStoreIndex"

import { useData } from "./useData"

/** The token that signs the student in to the web dashboard, kept fresh. */
export const useCustomAuthToken = () => {
  const { authService } = useStores()
  const { getCustomAuthToken, getCustomAuthTokenStatus: status } = authService
  const customAuthToken = authService.getValidCustomAuthToken()
  const { loading, getData } = useData({ fetcher: getCustomAuthToken, useLoadingState: !customAuthToken })
  return { customAuthToken, loading, status, getData }
}
