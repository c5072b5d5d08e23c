/** What the device tells of its connection; null: not known. */
export type NetworkState = {
  type: string
  isConnected: boolean | null
  isInternetReachable: boolean | null
  isWifiEnabled?: boolean | null
  details: object | null
}
