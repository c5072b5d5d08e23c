import { installChannel } from "./installChannel"

// Imported before everything else: other modules read the channel while they load.
installChannel(process.env.EXPO_PUBLIC_RELEASE_CHANNEL)
