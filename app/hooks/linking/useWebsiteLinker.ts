import { getLinkLabelAndUrl } from "@/utils/getLinkLabelAndUrl"
import { useLinker } from "./useLinker"

/** The same as `useLinker` for a website as its owner typed it, with the text to show for it. */
export const useWebsiteLinker = (website: string | undefined, onOpened?: () => void) => {
  const link = website ? getLinkLabelAndUrl(website) : undefined
  const linker = useLinker(link?.url, onOpened)
  return link && { linker, label: link.label }
}
