/**
 * Holds the Swedish texts for buying, transferring and scanning tickets, including the questions
 * asked before checkout. In groups with one and other, `count` chooses the form, even where the
 * text shows another value: question-title with count 3 and index 2 gives "Fråga 2", with count 1
 * just "Fråga". Leaving count out gives the `other` form. Only total-ticket-count has a zero form;
 * elsewhere 0 takes `other`, as in "0 biljetter kvar". Under "membership-required:label", all and
 * any are ordinary groups, so the key must go one step further to reach a plural entry.
 */
export const ticket = {
  ticket: {
    "buy:button-text": "Köp biljett",
    "get-free:button-text": "Hämta biljett",
    "count-indicator": "Biljett %{ticketNumber} av %{ticketCount}",
    "free:label": "Gratis",
    "minimum-price:label": "Från %{priceLabel}",
    "release-date:label": "Släpps: %{date}",
    "time-left-until-release:label": "Släpps om %{timeWithSuffix}",
    "tickets-left-count:label": {
      one: "1 biljett kvar",
      other: "%{count} biljetter kvar",
    },
    "tickets-are-available": "Biljetter finns",
    "sold-out:label": "Slutsålt",
    "expired:label": "Säljs inte längre",
    "user-ticket:header-text": {
      one: "Biljett",
      other: "Biljetter",
    },
    "transfer-ticket:button-text": "Överlåt biljett",
    "update-app-to-transfer-ticket": {
      "short-instruction": "Uppdatera appen till den senaste versionen för att kunna överlåta biljetten.",
      cta: "Uppdatera",
    },
    "update-app-to-receive-ticket": {
      title: "Appen behöver uppdateras",
      "short-instruction": "Uppdatera Kivo till den senaste versionen för att kunna ta emot biljetten.",
      cta: "Uppdatera",
    },
    "use-ticket:button-text": "Använd biljetten",
    "requested-info-answer-additional-cost": "Tillkommande kostnad: %{priceLabel}",
    "ticket-item-header-text": "Din biljett",
    status: {
      label: {
        consumed: "Använd",
        expired: "Utgången",
        refunded: "Återbetald",
        transferred: "Överlåten",
      },
      info: {
        consumed: "%{date} kl. %{time}",
        expired: "%{date} kl. %{time}",
        refunded: "%{date} kl. %{time}",
        transferred: "%{date} kl. %{time}",
        "email-transferred-to": "till %{email}",
        "email-transferred-on": "%{date}, %{time}",
      },
    },
    "slide-to-use": "Dra för att använda",
    "section-title": {
      memberships: "Medlemskap",
      "ticket-details": "Om biljetten",
      "requested-information-answers": "Uppgifter till arrangören",
    },
    transfer: {
      title: "Överlåt biljett",
      placeholder: "Hittade ingen biljett att överlåta",
      instructions:
        "Fyll i namn, mejladress och eventuella matpreferenser för personen som ska få din biljett.",
      "submit-info": "Obs! Biljetten skickas via mejl och syns inte i appen.",
      "recipient-first-name:textfield-placeholder": "Förnamn",
      "recipient-last-name:textfield-placeholder": "Efternamn",
      "food-preferences:textfield-label": "Matpreferenser",
      "food-preferences:textfield-placeholder": "T.ex. vegetariskt",
      success: "Biljetten är överlåten",
      failure: "Något gick fel.\nFörsök igen",
      "email-transferred-to": "Biljetten är överlåten till %{email}",
      "already-transferred": "Biljetten är redan överlåten",
      "already-transferred-to": "Biljetten är redan överlåten till %{email}",
      "left-transfer:title": "Överlåtelse till %{email}",
      error: {
        "recipient-does-not-exist": "Mottagaren har inget Kivo-konto",
        "recipient-has-wrong-semester": {
          one: "Mottagaren läser termin %{semester}, men biljetten gäller bara för termin %{allowedSemesters}",
          other:
            "Mottagaren läser termin %{semester}, men biljetten gäller bara för terminerna %{allowedSemesters}",
        },
        "recipient-does-not-have-required-membership":
          "Mottagaren saknar ett medlemskap som krävs: ”%{membershipName}”",
        "recipient-does-not-have-membership-with-discount":
          "Mottagaren saknar ett medlemskap som gav rabatt på biljetten: ”%{membershipName}”",
        "recipient-ticket-count-exceeded": "Mottagaren kan inte köpa fler biljetter av den här typen",
      },
    },
  },
  "ticket-cart": {
    "header-text": "Köp biljetter",
    "membership-required:label": {
      all: {
        one: "Kräver medlemskap",
        other: "Kräver alla medlemskap",
      },
      any: {
        one: "Kräver medlemskap",
        other: "Kräver minst ett medlemskap",
      },
    },
    "membership-discounted-price-label": "Medlemspris",
    "new-total": "Arrangören har ändrat din totalsumma. Kontrollera din beställning.",
    "total-ticket-count": {
      one: "Totalt: 1 vara",
      other: "Totalt: %{count} varor",
      zero: "Totalt: 0 varor",
    },
    "continue:button-text": "Fortsätt",
    "food-preferences": {
      title: "Matpreferenser",
      instructions: "Berätta för arrangören om du har några matpreferenser.",
      "add-food-preferences:button-text": "Lägg till matpreferenser",
      dialog: {
        title: "Vad äter du?",
        instructions:
          "Vi sparar dina matpreferenser till nästa gång du köper biljett. Du kan ändra dem i din profils inställningar.",
        "submit-food-preferences:button-text": "Skicka",
        "success-message": "Dina matpreferenser är sparade",
      },
    },
    "discount-code-form": {
      "section-title": "Rabattkod",
      placeholder: "T.ex. KOD_100",
      "return-key-label": "använd",
      "submit:button-text": "Använd",
      "invalid-code": "Koden är ogiltig, försök igen",
      information:
        "Rabatter går inte att kombinera. Om flera rabatter gäller för samma produkt får du alltid den bästa.",
    },
    "kivo-membership-update-prompt": {
      title: "Appen behöver uppdateras",
      "short-instruction": "Uppdatera Kivo till den senaste versionen för att komma åt medlemskapet.",
      cta: "Uppdatera",
    },
    "ticket-type-card": {
      "counter-tooltip":
        "Nu kan du lägga till biljetter, gå vidare och svara på eventuella frågor redan 24 timmar före biljettsläppet",
    },
    "food-preferences-instructions": "Berätta för arrangören om du har några matpreferenser.",
  },
  "requested-info-screen": {
    "header-text": "Uppgifter till arrangören",
    "tickets-still-not-reserved:info-text": {
      one: "Din biljett är inte reserverad än.\nGå vidare till kassan för att slutföra köpet.",
      other: "Dina biljetter är inte reserverade än.\nGå vidare till kassan för att slutföra köpet.",
    },
    "question-title": {
      one: "Fråga",
      other: "Fråga %{index}",
    },
    "required-question-title": {
      one: "Fråga*",
      other: "Fråga %{index}*",
    },
    "related-ticket-type-list-title": {
      one: "Gäller följande biljettyp",
      other: "Gäller följande biljettyper",
    },
    "multi-choice-field": {
      placeholder: "Välj ett eller flera",
    },
    "continue-to-checkout:button-text": "Fortsätt till kassan",
    "ticket-type:label": "Gäller biljettypen",
    "ticket-number:label": "Biljett %{number}",
    "see-your-answers:button-text": {
      one: "Visa ditt svar",
      other: "Visa dina svar",
    },
    "user-answer-heading": "Ditt svar",
  },
  "ticket-scanner": {
    "grant-camera-permission": {
      information: "Ingen åtkomst till kameran",
      "button-text": "Ge åtkomst",
    },
    "ticket-details": {
      title: {
        success: "Biljetten är använd",
        failure: "Biljetten gäller inte längre",
      },
      "status-update-timestamp": {
        success: "Användes precis nu",
        "consumed-at": "Biljetten användes %{dateOrTime}",
        "transferred-at": "Biljetten överläts %{dateOrTime}",
        "refunded-at": "Biljetten återbetalades %{dateOrTime}",
      },
      "required-membership": {
        "expired-at": "Gick ut: %{date}",
        "next-activation-at": "Aktivt igen: %{date}",
        "no-membership-added": "Biljettinnehavaren har inte lagt till det här medlemskapet i Kivo",
      },
      "unverified-required-memberships": {
        title: {
          one: "Overifierat medlemskap",
          other: "Overifierade medlemskap",
        },
        information:
          "Den här biljetten är överlåten via epost och vi kan inte verifiera följande medlemskap inne i Kivo-appen.",
      },
      "unconsume-ticket": {
        title: "Vill du återställa biljetten?",
        information: "Då går det att använda den igen.",
        "button-text": "Återställ biljetten",
        "success-message": "Biljetten är återställd",
      },
    },
    error: {
      "invalid-qr-code": {
        title: "Ogiltig QR-kod",
        message: "Tyvärr känner vi inte igen den här QR-koden.",
      },
      "wrong-event": {
        title: "Fel event",
        message: "Biljetten verkar inte höra till det här eventet.",
      },
      generic: {
        title: "Något gick fel",
        message: "Prova att skanna biljetten igen.",
      },
    },
    "update-app-to-open-ticket-scanner": {
      title: "Appen behöver uppdateras",
      "short-instruction":
        "Uppdatera Kivo till den senaste versionen för att kunna öppna biljettskannern via en länk.",
      cta: "Uppdatera",
    },
    "faq-screen": {
      "header-text": "Vanliga frågor om skannern",
    },
    unauthorized: {
      title: "Ingen behörighet",
      message: "Du har inte behörighet att använda biljettskannern.\nKontakta eventets arrangör.",
    },
  },
}
