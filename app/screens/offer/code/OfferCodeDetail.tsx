/*
 * Fetches the discount code of an online offer and shows it above a button that copies it and goes
 * on to the website. Until there is a code, a spinner is shown, or the error message once the
 * fetch has failed.
 */
import { useState } from "react"
import { observer } from "mobx-react-lite"
import { Box, ButtonStack, Spinner } from "@/components/ComponentsIndex"
import { useData } from "@/hooks/data/DataHooksIndex"
import type { OnlineOffer } from "@/models/ModelsIndex"
import { useOpenOffer } from "@/modules/ModulesIndex"
import { copyText } from "@/platform/clipboard/copyText"
import { logger } from "@/utils/logger/LoggerIndex"
import { useDetailRecord } from "@/utils/records/useDetailRecord"
import { OfferCodeBox } from "./OfferCodeBox"

export const OfferCodeDetail = observer(({ offer }: { offer: OnlineOffer }) => {
  const { code, getCode, getCodeStatus, getCodeErrorMessage } = offer
  // Keeps the answer of the first render. A code that was there already gets its button without
  // animation; one that arrives later lets the button slide in.
  const [hadCode] = useState(code !== undefined)
  const copyAndContinue = useOpenOffer(offer, {
    // A failed copy is logged and the promise still resolves, so it doesn't reach useOpenOffer as
    // a rejection.
    prepare: () => copyText(code ?? "").catch(logger.error),
  })

  useDetailRecord({ ...offer.recordData, target: "offr_code" })
  useData({ fetcher: getCode })

  if (!code) {
    return (
      <Box flex={1} justifyContent="center" padding="screenPadding">
        {getCodeStatus === "error" ? <OfferCodeBox hasFailed text={getCodeErrorMessage} /> : <Spinner />}
      </Box>
    )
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
          onPress: () => void copyAndContinue(),
        }}
      />
    </>
  )
})
