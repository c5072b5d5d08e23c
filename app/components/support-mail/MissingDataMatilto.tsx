import { PressableText, type PressableTextProps } from "@/components/button/PressableText"
import { sendMissingDataSupportMail } from "./sendMissingDataSupportMail"

/** A link that tells support what the app's data lacks. */
export const MissingDataMatilto = ({ subject, ...rest }: PressableTextProps & { subject: string }) => (
  <PressableText {...rest} onPress={() => void sendMissingDataSupportMail(subject)} />
)
