/*
 * Draws the connected icon as a pressable whose tooltip names the company. Whether the tooltip
 * shows depends on two flags: a local one, set by a press on this indicator, and one in the
 * company store that the indicators share. A press sets the first and clears the second; once the
 * store's flag turns true, a reaction clears the local one again.
 */
import { useEffect, useState } from "react"
import { reaction } from "mobx"
import { observer } from "mobx-react-lite"
import { Box } from "@/components/box/Box"
import { touchMargin } from "@/components/button/touchMargin"
import { AnimatedPressable } from "@/components/pressable/AnimatedPressable"
import { useScreenModal } from "@/components/screen/useScreenModal"
import { Tooltip } from "@/components/tooltip/Tooltip"
import { useFeedback } from "@/hooks/useFeedback"
import { translate } from "@/i18n/I18nIndex"
import type { Company } from "@/models/company/CompanyModel"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { CONNECTED_ICON_SIZE, ConnectedIcon } from "./ConnectedIcon"

const TOOLTIP_TIMEOUT = 3000

/** Marks a company that sees the student's profile, and says so on a press. */
export const ConnectedIndicator = observer(({ company }: { company: Company }) => {
  const { companyStore } = useStores()
  const { tooltipHostName } = useScreenModal()
  const { feedback, ...pressHandlers } = useFeedback()
  // The store's flag can't tell which indicator was pressed; without this one, others on the
  // screen would open their tooltips too.
  const [isAsked, setIsAsked] = useState(false)
  // A reaction runs on changes, not on mount, and the disposer it returns ends it on unmount.
  // Without the reset, a press on another indicator, which clears the shared flag, would open this
  // tooltip again.
  useEffect(
    () =>
      reaction(
        () => companyStore.shouldHideConnectTooltip,
        (shouldHide) => shouldHide && setIsAsked(false),
      ),
    [companyStore],
  )

  const text = translate("career.company-card.connect-indicator-tooltip", { companyName: company.name })
  const explain = () => {
    setIsAsked(true)
    companyStore.setShouldHideConnectTooltip(false)
  }

  return (
    <AnimatedPressable
      aria-label={text}
      hitSlop={touchMargin(CONNECTED_ICON_SIZE, 8)}
      {...pressHandlers}
      onPress={explain}
      style={feedback}
    >
      <Tooltip
        visible={isAsked && !companyStore.shouldHideConnectTooltip}
        text={text}
        modalHostName={tooltipHostName}
        timeout={TOOLTIP_TIMEOUT}
        recordId="connected_indicator_tooltip"
        onDismiss={companyStore.hideConnectTooltip}
      >
        <Box>
          <ConnectedIcon />
        </Box>
      </Tooltip>
    </AnimatedPressable>
  )
})
