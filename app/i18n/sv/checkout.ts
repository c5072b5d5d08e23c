/**
 * Holds the Swedish wording for paying and for reserving tickets, as nested keys with %{...} slots
 * to fill at display time. The left-order outcomes must stay distinct: unpaid promises that
 * nothing was debited, while unclear says money may have been taken and needs both name and
 * supportAddress. The pending-payment texts under ticket-checkout need timeRemaining, whereas
 * those of the same name under checkout take no value. The auto-reserve body quotes the button
 * labels ”Autoreservera biljett” and ”Autoreservera biljetter”, so rewording a button means
 * rewording its body. Its 10 minutes are plain text and must match when the button really becomes
 * active.
 */
export const checkout = {
  checkout: {
    "header-text": "Kassa",
    placeholder: "Kivo kan inte ta emot betalningar just nu.\nFörsök igen lite senare.",
    instructions: {
      one: "Bekräfta din beställning och reservera din vara.",
      other: "Bekräfta din beställning och reservera dina varor.",
    },
    "summary:total-row-label": "Totalt",
    summary: {
      "section-title": "Översikt",
      "discout-row:label": "Rabatt",
      "additional-costs-row:label": "Tillkommande kostnader",
    },
    "confirm-purchase": "Bekräfta köp",
    "go-back-dialog": {
      title: "Vill du verkligen lämna kassan?",
      "leave-checkout:button-text": "Lämna kassan",
      "payment-message":
        "Din betalning håller på att bekräftas. Den fortsätter om du går, och vi berättar hur det gick.",
    },
    "earlier-payment:info-text":
      "Din förra betalning håller fortfarande på att bekräftas.\nDu kan köpa mer när vi vet hur det gick.",
    "earlier-order:info-text":
      "Din förra beställning håller fortfarande på att bekräftas.\nDu kan beställa mer när vi vet hur det gick.",
    "held-up:info-text":
      "Vi kan inte se vad du redan har just nu.\nDin beställning fortsätter av sig själv så snart det går.",
    "unanswered:info-text":
      "Vi fick inget svar på din beställning och kollar om den gick igenom.\nDu kan lämna sidan. Vi berättar hur det gick.",
    "unsettled-payment:info-text":
      "Vi kollar hur din betalning gick.\nDu kan lämna sidan. Vi berättar hur det gick.",
    "left-order": {
      free: { title: "Din beställning gick igenom", message: "%{name}: du har fått %{items}." },
      paid: { title: "Betalningen gick igenom", message: "Du har betalat för %{name}." },
      unpaid: {
        title: "Betalningen gick inte igenom",
        message: "Du har inte debiterats för %{name}, och inget köptes.",
      },
      "not-ordered": {
        title: "Din beställning gick inte igenom",
        message: "%{name}: inget beställdes. Du kan försöka igen.",
      },
      unclear: {
        title: "Vi kan inte se hur din betalning gick",
        message:
          "Du kan ha debiterats för %{name}. Kolla ditt bankkonto innan du köper igen, eller skriv till %{supportAddress} så hjälper vi dig.",
      },
    },
    "failed-to-reserve-tickets:error-message": {
      one: "Det gick inte att reservera biljetten",
      other: "Det gick inte att reservera biljetterna",
    },
    "pending-feedback": {
      "do-not-leave-this-page": "Lämna inte den här sidan",
      "1": "Vi kollar om det finns biljetter…",
      "2": "Håll ut, vi kollar fortfarande…",
      "3": "Det här verkar vara ett populärt event, häng kvar…",
      "4": "Många andra vill också ha biljetter, häng kvar…",
      "5": "Det är visst högt tryck, häng kvar…",
      "6": "Vilket tålamod du har, snart så…",
      "7": "Den som väntar på något gott…",
      "8": "Är du kvar?",
    },
    "pending-payment:info-text": {
      one: "Fyll i dina betalningsuppgifter.",
      other: "Fyll i dina betalningsuppgifter.",
    },
    "pending-payment-with-payment-details:info-text": {
      one: "Kolla dina betalningsuppgifter och slutför köpet.",
      other: "Kolla dina betalningsuppgifter och slutför köpet.",
    },
    "payment-method": {
      "section-title": "Betalsätt",
      "choose-payment-method:button-text": "+ Lägg till betalsätt",
    },
    "complete-purchase:button-text": "Slutför köp",
    success: {
      "header-text": "Köpet är klart",
      "with-payment:callout-text": "Betalningen gick igenom.\nTack för ditt köp!",
      "without-payment:callout-text": "Tack för ditt köp!",
    },
    "payment-cancelled:callout-text": "Du avbröt betalningen.\nSlutför köpet för att försöka igen.",
    "payment-unanswered:callout-text": "Betaltjänsten svarade inte.\nFörsök igen.",
    "failure:callout-text": "Åh nej! Det gick inte.\nKolla dina betalningsuppgifter och försök igen.",
  },
  "ticket-checkout": {
    instructions: {
      one: "Bekräfta din beställning och reservera din biljett.",
      other: "Bekräfta din beställning och reservera dina biljetter.",
    },
    "auto-reserve-ticket-instructions": {
      title: {
        one: "Reservera biljetten automatiskt vid släppet",
        other: "Reservera biljetterna automatiskt vid släppet",
      },
      body: {
        one: "Tryck på ”Autoreservera biljett” så reserverar vi din biljett åt dig när biljetterna släpps. Knappen aktiveras när det är 10 minuter kvar till biljettsläppet.",
        other:
          "Tryck på ”Autoreservera biljetter” så reserverar vi dina biljetter åt dig när de släpps. Knappen aktiveras när det är 10 minuter kvar till biljettsläppet.",
      },
    },
    "pending-release:info-text": "Biljetterna släpps om %{eta}",
    "will-auto-reserve-tickets:info-text": {
      one: "Biljetterna släpps om %{eta}\nLämna inte den här sidan. Vi försöker reservera din biljett så fort de släpps.",
      other:
        "Biljetterna släpps om %{eta}\nLämna inte den här sidan. Vi försöker reservera dina biljetter så fort de släpps.",
    },
    "auto-reserve-tickets:button-text": {
      one: "Autoreservera biljett",
      other: "Autoreservera biljetter",
    },
    "reserve-tickets:button-text": {
      one: "Reservera biljett",
      other: "Reservera biljetter",
    },
    "pending-payment:info-text": {
      one: "Biljetten är reserverad i %{timeRemaining}.\nFyll i dina betalningsuppgifter och slutför köpet.",
      other:
        "Biljetterna är reserverade i %{timeRemaining}.\nFyll i dina betalningsuppgifter och slutför köpet.",
    },
    "pending-payment-with-payment-details:info-text": {
      one: "Biljetten är reserverad i %{timeRemaining}.\nKolla dina betalningsuppgifter och slutför köpet.",
      other:
        "Biljetterna är reserverade i %{timeRemaining}.\nKolla dina betalningsuppgifter och slutför köpet.",
    },
    "go-back-dialog-message": "Då får du börja om från början.",
    success: {
      "view-event:button-text": "Visa eventet",
      "add-to-calendar:button-text": "Lägg till i kalendern",
    },
  },
}
