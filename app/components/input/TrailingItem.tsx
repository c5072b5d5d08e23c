import { Box } from "@/components/box/Box"
import { Icon, type IconName } from "@/components/icon/Icon"
import { Spinner } from "@/components/spinner/Spinner"
import { useDelayedValue } from "@/utils/useDelayedValue"

type TrailingItemProps = { icon?: IconName; loading: boolean }

/** A short wait shows no spinner, and the spinner of a longer one doesn't flash. */
export const TrailingItem = ({ icon, loading }: TrailingItemProps) => {
  const isSpinning = useDelayedValue(loading)
  if (!isSpinning && !icon) return null
  return (
    <Box marginLeft="relatedContentMargin">{isSpinning ? <Spinner /> : icon && <Icon name={icon} />}</Box>
  )
}
