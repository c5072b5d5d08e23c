/*
 * Lets a tester pick the card that a payment is made with. The exported component observes
 * `cardQuestion` and mounts the sheet for as long as a question is there. The sheet keeps the
 * selection in its own state, and its closing is what sends the answer back, with or without a
 * card.
 */
import { observer } from "mobx-react-lite"
import { useRef, useState } from "react"

import {
  Box,
  Button,
  LabeledCheckbox,
  RadioGroup,
  Sheet,
  type SheetMethods,
  Text,
} from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import { type CardChoice, type CardQuestion, cardQuestion } from "@/platform/payment/cardQuestion"
import { getCardLabel, NEW_CARDS } from "@/platform/payment/TestCard"
import { capitalizeFirstLetter } from "@/utils/capitalizeFirstLetter"

import { getTestSheetTexts } from "./testSheetTexts"

const CardSheet = ({ savedCards, chosen, answer }: CardQuestion) => {
  const texts = getTestSheetTexts()
  const sheet = useRef<SheetMethods>(null)
  // Filled by the button and read by `onClose`. It stays undefined if the sheet closes in another
  // way, and that is then the answer.
  const choice = useRef<CardChoice>(undefined)
  const [card, setCard] = useState(chosen?.card)
  const [save, setSave] = useState(chosen?.save ?? false)

  // Saved cards come first. Each card's outcome picks its helper text, so an outcome needs a key
  // of the same name in the test sheet's texts.
  const options = [...savedCards, ...NEW_CARDS].map((value) => ({
    value,
    label: `${capitalizeFirstLetter(value.brand)} ${getCardLabel(value)}`,
    helperText: texts[value.outcome],
  }))
  // The choice has to be written before the sheet is closed, as `onClose` answers with whatever
  // the ref holds by then.
  const useCard = () => {
    choice.current = card && { card, save }
    sheet.current?.close()
  }

  return (
    <Sheet
      aria-label={translate("checkout.payment-method.section-title")}
      ref={sheet}
      safeBottom
      onClose={() => answer(choice.current)}
    >
      <Box paddingHorizontal="screenPadding" paddingBottom="containerPaddingMd" gap="contentMarginSm">
        <RadioGroup
          titleTx="checkout.payment-method.section-title"
          options={options}
          selectedValue={card}
          onValueChange={setCard}
        />
        {card && !card.cardKey && <LabeledCheckbox label={texts.save} value={save} onValueChange={setSave} />}
        <Button text={texts.use} disabled={!card} onPress={useCard} />
        <Text variant="bodySm" color="textSecondary" textAlign="center" text={texts.note} />
      </Box>
    </Sheet>
  )
}

/** Stands in for the payment provider's sheet. */
export const TestPaymentSheet = observer(() => {
  const question = cardQuestion.get()
  return question ? <CardSheet {...question} /> : null
})
