/*
 * Prints the network state that the hook reports, one line for each part. A flag that is null or
 * undefined leaves its line blank after the question mark, while false is printed.
 */
import { Box, Text } from "@/components/ComponentsIndex"
import { useNetworkState } from "@/platform/network/useNetworkState"

export const NetworkStateLines = () => {
  const { type, isConnected, isInternetReachable, isWifiEnabled, details } = useNetworkState()
  return (
    <Box>
      <Text text={`Type: ${type}`} />
      <Text text={`Is Connected? ${isConnected ?? ""}`} />
      <Text text={`Is InternetReachable? ${isInternetReachable ?? ""}`} />
      <Text text={`Is WifiEnabled? ${isWifiEnabled ?? ""}`} />
      <Text text={`Details: ${JSON.stringify(details, null, 2)}`} />
    </Box>
  )
}
