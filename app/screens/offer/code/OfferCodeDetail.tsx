import { useState } from "react"
import { observer } from "mobx-react-lite"
import { Box, ButtonStack, Spinner } from "@/components/ComponentsIndex"
import { useData } from "@/hooks/data/DataHooksIndex"
import type { OnlineOffer } from "@/models/ModelsIndex"
import { useOpenOffer } from "@/modules/ModulesIndex"
import { copyText } from "@/platform/clipboard/copyText"
import { Time } from "@/utils/Time"
import { logger } from "@/utils/logger/LoggerIndex"
import { useDetailRecord } from "@/utils/records/useDetailRecord"
import { useDelayedValue } from "@/utils/useDelayedValue"
import { OfferCodeBox } from "./OfferCodeBox"

export const OfferCodeDetail = observer(({ offer }: { offer: OnlineOffer }) => {
  const { code, getCode, getCodeStatus, getCodeErrorMessage } = offer
  const [hadCode] = useState(code !== undefined)
  const openOffer = useOpenOffer(offer)
  const [isOpening, setIsOpening] = useState(false)
  const showsSpinner = useDelayedValue(isOpening, { delay: Time.SECOND / 2 })

  useDetailRecord({ ...offer.recordData, target: "offr_code" })
  useData({ fetcher: getCode })

  if (!code) {
    return (
      <Box flex={1} justifyContent="center" padding="screenPadding">
        {getCodeStatus === "error" ? <OfferCodeBox hasFailed text={getCodeErrorMessage} /> : <Spinner />}
      </Box>
    )
  }

  const copyAndContinue = async () => {
    setIsOpening(true)
    // Browsers take a text only right after the press.
    await copyText(code).catch(logger.error)
    await openOffer()
    setIsOpening(false)
  }
  return (
    <>
      <Box flex={1} justifyContent="center" padding="screenPadding">
        <OfferCodeBox text={code} />
      </Box>
      <ButtonStack
        animation={hadCode ? "disabled" : "slide"}
        primaryCta={{
          tx: "offers.code-screen.copy-code-and-go-to-website:button-text",
          trailingIcon: "arrow-top-right-on-square",
          loading: showsSpinner,
          onPress: () => void copyAndContinue(),
        }}
      />
    </>
  )
})
