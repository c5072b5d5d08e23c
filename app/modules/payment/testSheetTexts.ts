/*
 * Keeps the test sheet's texts in two languages. Besides the sheet's own labels there is a text
 * for each card outcome, looked up by the outcome's name.
 */
import { translations } from "@/i18n/translations"

/** Not among the app's texts, as no student gets to read them. */
const texts = {
  en: {
    note: "This is a test: no money moves.",
    save: "Save the card for next time",
    use: "Use this card",
    succeed: "The payment goes through",
    fail: "The card is declined",
    cancel: "You break off the payment",
    hang: "The payment gets no answer",
  },
  sv: {
    note: "Det här är ett test: inga pengar dras.",
    save: "Spara kortet till nästa gång",
    use: "Använd kortet",
    succeed: "Betalningen går igenom",
    fail: "Kortet nekas",
    cancel: "Du avbryter betalningen",
    hang: "Betalningen får inget svar",
  },
}

/**
 * The locale is read at each call, so a later render can get another language.
 */
export const getTestSheetTexts = () => texts[translations.locale]
