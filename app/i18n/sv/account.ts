/**
 * Holds the Swedish text for getting started, signing up, the profile, settings and study choices,
 * as nested objects read by key path. Some sentences are split for the interface: the two terms
 * parts read as one sentence ending in the link word "villkor", so translate them together, and
 * <f>...</f> marks a stretch inside a sentence and must stay paired. Followed users and
 * departments have forms for zero, one and other, while companies need one string because
 * "Företag" is the same in singular and plural: 1 gives "1 Företag", 4 gives "4 Företag". The
 * 8-character password minimum is only stated here, not enforced.
 */
export const account = {
  "app-onboarding": {
    prompt: {
      title: "Välkommen till Kivo",
      description:
        "Kivo gör studentlivet ännu bättre genom att samla lärosäten, studentkårer, framtida arbetsgivare och studiekompisar i en enkel app.",
      button: { accept: "Upptäck Kivo", reject: "Hoppa över" },
    },
    slide: {
      events: {
        title: "Köp biljetter",
        description: "Håll koll på vad som händer på campus.",
      },
      memberships: {
        title: "Bli medlem",
        description: "Ta del av allt som ett medlemskap ger dig.",
      },
      "campus-explorer": {
        title: "Utforska ditt campus",
        description: "Hitta fler föreningar och häng med i vad de gör.",
      },
      career: {
        title: "Hitta jobb",
        description: "Leta bland företag och jobb som passar dig.",
      },
      profile: {
        title: "Allt på ett ställe",
        description: "Här hittar du dina biljetter, allt du sparat och lite till.",
      },
    },
  },
  onboarding: {
    "landing-page": {
      title: "Här börjar studentlivet",
      "email:textfield-placeholder": "Mejladress",
      "forgot-password-question:button-text": "Glömt lösenordet?",
      "signup:button-label": "Skapa konto",
    },
    "reset-password": {
      title: "Glömt lösenordet",
      instructions: "Skriv din mejladress så skickar vi en länk där du kan skapa ett nytt lösenord.",
      pending: {
        title: "Klart! Kolla din inkorg",
        instructions:
          "Följ länken i mejlet för att skapa ett nytt lösenord. Kom sedan tillbaka till appen och logga in.",
      },
      error: {
        "invalid-email": "Mejladressen är inte giltig",
        "user-with-email-does-not-exists": "Det finns ingen användare med den mejladressen",
      },
    },
    "sign-up-step-counter": "Registrera konto - steg %{name}",
    "set-academics": {
      "picker:placeholder": "Välj",
      "title-step-1": "Var pluggar du?",
      "title-step-2": "Välj utbildningsnivå",
      "title-step-3": "Vad pluggar du?",
      "instructions-step-3":
        "Välj de områden som passar bäst. Då kan vi göra Kivo Karriär mer relevant för dig.",
      "section-picker:header-text": "Välj sektion",
    },
    "set-personal-details": {
      title: "Fyll i dina uppgifter",
      instructions: "Du behöver ange mejladressen som hör till ditt studentkonto",
      "first-name:textfield-placeholder": "Förnamn",
      "last-name:textfield-placeholder": "Efternamn",
      "email:textfield-placeholder": "Mejladress",
      "go-to-signin:button-text": "Har du redan ett konto? <f>Logga in</f>",
      error: {
        "not-school-email": "Du behöver ange mejladressen som hör till ditt studentkonto",
      },
    },
    "set-password": {
      title: "Skapa ett lösenord",
      instructions: "Välj ett unikt lösenord med minst 8 tecken",
      "terms-and-condtions": {
        "part-1:info-text": "Genom att skapa ett konto godkänner du våra",
        "part-2:link-text": "villkor",
      },
    },
    "verify-account": {
      title: "Verifiera ditt konto",
      instructions:
        "Vi har skickat ett mejl med en länk där du verifierar ditt konto. Har det inte kommit inom några minuter? Kolla i skräpposten.",
      "other-address:info-text":
        "Du har redan registrerat dig med %{email}. Avbryt den registreringen först om du vill använda en annan adress.",
      "have-not-received-email-question:link-text": "Har du fortfarande inte fått något mejl?",
      "resend-verification-email:button-text": "Skicka mejlet igen",
      failure:
        "Din mejladress är inte verifierad än.\nKolla din inkorg\neller be om ett nytt mejl via länken nedan",
      "complete-signup": "Slutför registreringen",
      "cancel-signup": {
        "button-text": "Avbryt registreringen",
        instructions: "Vill du verkligen avbryta registreringen?",
        "confirm:button-text": "Japp, avbryt registreringen",
        "cancel:button-text": "Nej, jag vill fortsätta",
      },
    },
    "verify-student-email": {
      dialog: {
        title: "Visa att du är student",
        message:
          "Du behöver verifiera att du är student innan du kan använda erbjudandet. Ange en giltig studentmejl här nedanför.",
        "student-email:input-label": "Studentmejl",
        "send-verificaton-email:button-text": "Skicka verifieringsmejl",
      },
      "email-sent:toaster-message":
        "Verifieringsmejlet är skickat. Kolla din inkorg och följ instruktionerna.",
      error: {
        "invalid-student-email": "Mejladressen är inte en giltig studentmejl",
        "student-email-already-in-use": "Mejladressen har redan använts för att verifiera ett annat konto",
      },
    },
    "signup-success": {
      title: "Kontot är klart",
      text: "Snyggt!\nAllt är på plats.\nVälkommen till Kivo!",
      "lets-get-started:button-text": "Nu kör vi",
    },
  },
  "onboarding-role-student": {
    "add-info:button-text": "Lägg till info",
    "sign-out:button-text": "Logga ut",
    "submit:button-text": "Skicka",
    instructions: {
      heading: "Vi behöver veta lite mer",
      body: "Ditt Kivo-konto skapades utanför appen. För att komma vidare behöver du fylla i några uppgifter till.",
    },
  },
  "profile-screen": {
    "kivo-master-card": {
      "empty-state": "Du har inga medlemskap... än.\nKolla in fliken Medlemskap och se vad som finns.",
    },
    "connected-memberhip-count:link-text": {
      zero: "Inga anslutna medlemskap",
      one: "Ett anslutet medlemskap",
      other: "%{count} anslutna medlemskap",
    },
    following: {
      "section-title": "Följer",
      "user-count": { one: "1 Användare", other: "%{count} Användare", zero: "0 Användare" },
      "department-count": { one: "1 Förening", other: "%{count} Föreningar", zero: "0 Föreningar" },
      "company-count": "%{count} Företag",
    },
    "purchased-tickets": {
      "section-title": "Dina kommande biljetter",
      "section-description": "Biljetter som du har fått av någon annan finns bara i din mejl.",
      placeholder: "Du har inga biljetter",
    },
    "saved-activities": { "section-title": "Sparade event", placeholder: "Inga sparade event" },
    "saved-offers": { "section-title": "Sparade erbjudanden", placeholder: "Inga sparade erbjudanden" },
    "saved-jobs": { "section-title": "Sparade jobb", placeholder: "Inga sparade jobb" },
    "private-content-divider": "Syns bara för dig",
  },
  settings: {
    "header-text": "Inställningar",
    "app-version:label": "Version %{versionNumber}",
    language: {
      "language:picker:label": "Språk",
      "language:picker:header-text": "Välj språk",
    },
    "menu-item": {
      "general-settings": "Allmänt",
      notifications: "Notiser",
      "about-kivo": "Om Kivo",
      "get-in-touch": "Kontakt",
      signout: "Logga ut",
      "delete-account": "Radera konto",
    },
    general: { "header-text": "Allmänna inställningar" },
    "user-details": {
      "header-text": "Redigera profil",
      "personal-info:section-title": "Om dig",
      "academic-info:section-title": "Utbildning",
      "place-of-study:section-title": "Studieort",
      "place-of-study:section-description": "Appen startar om när du byter studieort.",
      placeholder: "Inte ifyllt än",
    },
    notifications: {
      "header-text": "Notiser",
      "threads-group": {
        title: "Inlägg",
        "auto-subscribe-to-post": {
          title: "Följ automatiskt",
          description: "Få notiser om ett inlägg automatiskt när du har kommenterat det.",
        },
      },
    },
    career: {
      "header-text": "Karriärinställningar",
      "connect-group": {
        title: "Anslutningar",
        "auto-subscribe-to-post": {
          title: "Godkänn automatiskt",
          description: "Godkänn automatiskt att dina personuppgifter delas med företag som du ansluter till.",
        },
      },
    },
    "kivo-pay": {
      "payment-methods:section-title": "Betalsätt",
      "payment-methods:card-label": "%{cardProviderName} som slutar på %{lastFourDigits}",
      "adding-payment-cards-instructions":
        "När du köper biljetter kan du välja att spara ditt betalkort. Det dyker upp här när köpet är klart, och kortet du sparade senast är förvalt nästa gång du går till kassan.\n\nIngen stress: medan du lägger till ett nytt kort i kassan är biljetterna i varukorgen reserverade i några minuter 😊",
    },
    "about-kivo": {
      "header-text": "Om Kivo",
      title: "Av studenter, för studenter",
      body: "Kivo är byggt för studenter, av studenter. Vi vet att studentlivet är så mycket mer än föreläsningar och tentor, och att det är lätt att missa det bästa. Därför har vi gjort en kompass för allt som händer på och utanför campus. Och när du börjar fundera på vad som väntar efter plugget hjälper vi dig att hitta rätt arbetsgivare. Alltid på dina villkor.",
    },
    support: {
      "header-text": "Hör av dig",
      "sender:label": "Från",
      "receiver:label": "Till",
      "receiver-name": "Kivo-teamet",
      message: {
        "title:textfield-label": "Rubrik",
        "title:textfield-placeholder": "Vad gäller det?",
        "title-max-nbr-of-characters": "(max %{maxCharNbr} tecken)",
        "body:textfield-label": "Meddelande",
        "body:textfield-placeholder": "Skriv ditt meddelande här",
      },
      success: "Tack för att du hör av dig!\nVi brukar svara inom 24 timmar.",
      "no-answer": "Vi vet inte om ditt meddelande kom fram. Det ligger kvar här om du vill skicka det igen.",
    },
    "delete-account": {
      "callout-text": "Vill du verkligen radera ditt konto?",
      "button-text": "Radera konto",
      "cancel:button-text": "Nej, jag vill ha det kvar",
      "confirm-dialog": {
        heading: "Bekräfta",
        body: "Det går inte att ångra",
        "confirm-delete:button-text": "Ja, radera mitt konto",
      },
    },
  },
  "student-portal": { "header-text": { default: "Studentportalen" } },
  "study-level": {
    "header-text": "Utbildningsnivå",
    "associate-degree": "YH-utbildning",
    bachelor: "Kandidatprogram",
    master: "Masterprogram",
    phd: "Forskarutbildning",
  },
  "subject-area-select": {
    "header-text": "Studieområden",
    "info-text": "Jobben i Kivo Karriär matchas mot de studieområden som du har valt.",
    "all-selected": "Alla studieområden",
    "empty-state": "Inga studieområden valda",
    "can-not-find-subject-question:link-text": "Hittar du inte dina studieområden?",
  },
}
