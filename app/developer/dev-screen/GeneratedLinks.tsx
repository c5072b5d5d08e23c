/*
 * Creates dynamic links on request and shows each below its button. Both components use one hook
 * for the latest URL, and differ in the target they pass and in whether the result is a link to
 * press or text to select.
 */
import { useState } from "react"
import { Box, Button, Link, Text } from "@/components/ComponentsIndex"
import { createDynamicLink, type LinkTarget } from "@/utils/navigation/links/createDynamicLink"
import { sampleKeys } from "../sampleKeys"

const useGeneratedLink = (target: LinkTarget) => {
  const [url, setUrl] = useState<string>()
  const generate = async () => {
    try {
      setUrl(await createDynamicLink(target))
    } catch (error) {
      // Nothing is set on failure, so a URL from an earlier press stays on show.
      console.error(error)
    }
  }
  return { url, generate: () => void generate() }
}

export const GeneratedLink = () => {
  const { url, generate } = useGeneratedLink({ page: "companies" })
  return (
    <Box gap="relatedContentMargin">
      <Button text="Generate link" onPress={generate} />
      {url && <Link label={url} url={url} />}
    </Box>
  )
}

export const ScannerLink = () => {
  const { url, generate } = useGeneratedLink({ page: "ticketScanner", key: sampleKeys.ticketActivity })
  return (
    <Box gap="relatedContentMargin">
      <Button text="Copy scanner link" onPress={generate} />
      {url && <Text selectable text={url} />}
    </Box>
  )
}
