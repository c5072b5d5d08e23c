/**
 * Holds the Swedish text for browsing companies and jobs, filtering them, and following or
 * connecting to a company, looked up by nested key. In the filter summary a search-area count of 0
 * reads "Hela världen", since no chosen area means no limit on place, while 1 and 3 read
 * "Sökområden: 1" and "Sökområden: 3". The other summary labels put the number after a fixed
 * plural noun, so a single string serves every count. The employment types seasonal and summer_job
 * share the word "Sommarjobb" but remain separate keys, so a change to one wording does not reach
 * the other. Placeholder names such as %{companyName} must match what callers pass.
 */
export const career = {
  "booster-ad": {
    "sponsored-indicator": "Sponsrat",
  },
  career: {
    "header-text": "Kivo Karriär",
    "company-search": {
      "field-placeholder": "Sök företag",
    },
    "tab-title": {
      companies: "Företag",
      jobs: "Jobb",
    },
    "result-count": "%{resultCount} resultat",
    "toggle-map:button-text": "Karta",
    "toggle-list:button-text": "Lista",
    filter: {
      "header-text": "Karriärfilter",
      "info-text": "Hitta rätt bland företag och jobb med hjälp av våra smidiga filter.",
      "apply:button-text": "Använd",
      "reset:button-text": "Rensa filtren nedan",
      "open-filter:button-text": "Filtrera",
      refused: "Ditt nya filter kunde inte användas. Det tidigare gäller fortfarande.",
      "filter-summary": {
        "education-count:label": "Studieområden: %{count}",
        "search-area-count:label": {
          zero: "Hela världen",
          one: "Sökområden: %{count}",
          other: "Sökområden: %{count}",
        },
        "employment-type-count:label": "Anställningsformer: %{count}",
        "industry-count:label": "Branscher: %{count}",
        "perk-count:label": "Förmåner: %{count}",
        "employee-count-count:label": "Företagsstorlekar: %{count}",
      },
      "profile-group": {
        "study-level:badge-label": "Nivå: %{studyLevel}",
        "subject-areas:badge-label": "Studieområden: %{subjectArea}",
        "info-text": "Utbildningsnivå och studieområden ställer du in i din profil.",
        "update-profile:link-text": "Uppdatera din profil",
      },
      "education:section-title": "Utbildning",
      "add-educations:button-text": "Lägg till utbildning",
      "search-educations": {
        "header-text": "Utbildning",
        "textfield-placeholder": "Sök efter din utbildning",
        "apply-changes:button-text": "Spara ändringar",
      },
      "employment-type:section-title": "Anställningsform",
      "on-sight-or-remote:section-title": "På plats / Distans",
      "number-of-employees:section-title": "Företagsstorlek",
      "search-area:section-title": "Sökområde",
      "search-area-count": {
        one: "Ett område tillagt",
        other: "%{count} områden tillagda",
        zero: "Inga områden tillagda",
      },
      "add-search-area:button-text": "Lägg till sökområde",
      "edit-search-area": "Ändra sökområde",
      "select-search-areas": {
        "header-text": "Sökområde",
        "delete-all-areas:button-text": "Rensa",
        "start-draw-on-map-mode:button-text": "Rita",
      },
      "apply-filter:button-text": "Använd filtret",
    },
    "employment-types": {
      fulltime: "Heltid",
      internship: "Praktik",
      parttime: "Deltid",
      seasonal: "Sommarjobb",
      summer_job: "Sommarjobb",
      thesis: "Exjobb",
      apprenticeship: "Lärling",
    },
    "companies-screen": {
      "header-text": "Företag",
      placeholder: "Inga företag hittades",
    },
    "company-list": {
      placeholder: "Inga företag hittades\nProva att ändra ditt filter",
      "count-label": "%{count} Företag",
    },
    "company-profile": {
      action: {
        follow: "Följ",
        unfollow: "Sluta följa",
        connect: "Anslut",
        connected: "Ansluten",
        disconnect: "Koppla från",
        share: "Dela",
        "visit-website": "Besök webbplatsen",
        "send-email": "Skicka mejl",
      },
      "connect-qr-error": {
        "header-text": "Anslut via QR",
        message: "Något gick fel\nProva att skanna igen.",
        "scan-again:button-text": "Skanna igen",
      },
      "invalid-connect-qr": {
        "header-text": "Inaktiv QR-kod",
        info: "QR-koden du skannade är inte aktiv.",
        "go-to-companies:button-text": "Visa företag",
      },
      "connect-dialog": {
        "new-follower-info": "Nu följer du %{companyName}",
        "old-follower-info": "Du följer redan %{companyName}",
        title: "Vill du ansluta till %{companyName}?",
        info: "Då kan företaget se din profil och kanske höra av sig till dig.",
        "terms:link-text": "Se vilka uppgifter du delar.",
        "dismiss:button-text": "Inte nu",
        "connect-feedback": {
          "already-connected": "Du är redan ansluten till %{companyName}",
          success: "Nu är du ansluten till %{companyName}",
          error: "",
        },
        "shared-data:header-text": "Uppgifter du delar",
      },
      "disconnect-dialog": {
        title: "Vill du koppla från %{companyName}?",
        info: "Då förlorar %{companyName} dina uppgifter och kan inte längre höra av sig till dig.",
        "stay-connected:button-text": "Fortsätt vara ansluten",
        "disconnect-feedback": {
          success: "Du har kopplat från %{companyName}",
          error: "",
        },
      },
      "section-title": {
        "fun-facts": "Kul att veta",
        perks: "Förmåner",
        details: "Detaljer",
        "type-of-positions": "Anställningsformer",
        "looking-for": "Söker",
        "academic-fields": "Studieområden",
        tags: "Taggar",
        "available-offers": "Aktuella erbjudanden",
        "currently-recruiting": "Rekryterar just nu",
        locations: "Platser",
      },
      "click-for-perk-details:hint": "Tryck på en förmån för att läsa mer",
      placeholder: "Företaget hittades inte",
      "map-screen-header-text": "Platser",
      "perks-screen-header-text": "Förmåner",
    },
    "company-card": {
      "more-employment-types-hint": "+%{employmentTypeCount}",
      "connect-indicator-tooltip": "Du är ansluten till %{companyName}",
      "hot-employers-right-now": {
        one: "Het arbetsgivare just nu",
        other: "Heta arbetsgivare just nu",
      },
    },
    "company-profile-modal": {
      "empty-state": "Det gick inte att ladda innehållet",
    },
    "job-list": {
      placeholder: "Inga jobb hittades\nProva att ändra ditt filter",
      "count-label": "%{count} Jobb",
    },
    "job-details": {
      action: {
        save: "Spara jobbet",
        share: "Dela jobbet",
      },
      "more-locations-hint": "+%{locationCount} till",
      "time-since-posted:verb-prefix": "Publicerades",
      "section-title": {
        locations: "Platser",
        "job-qualifications": "Kvalifikationer",
        "last-application-date": "Sista ansökningsdag",
      },
      "call-to-action": {
        "company-profile:link-text": "Visa företaget",
        "job-website:link-text": "Läs mer och ansök",
        "job-email:link-text": "Skicka ett meddelande",
      },
      "no-job-found:header-text": "Tillbaka till jobblistan",
      placeholder: "Jobbet finns inte längre",
    },
    "job-modal": {
      "empty-state": "Det gick inte att ladda innehållet",
    },
    "jobs-screen": {
      "header-text": "Jobbannonser",
      placeholder: "Inga jobbannonser hittades",
    },
    "offers-screen": { placeholder: "Inga erbjudanden hittades" },
    onboarding: {
      "header-title": "Kickstarta din karriär",
      "header-instructions": "Upptäck företag och jobb som passar dina studier.",
    },
    intro: {
      prompt: {
        title: "Välkommen till Kivo Karriär",
        description: "Kivo Karriär hittar arbetsgivare och jobb som matchar dina studier.",
        "explore-features:button-text": "Se vad du kan göra",
        "skip-intro": "Hoppa över",
      },
      slide: {
        explore: {
          title: "Filtrera & utforska",
          description:
            "Sugen på att jobba på ett litet detaljhandelsföretag i västra Düsseldorf med kollektivavtal och riktigt gott kaffe? Vi fixar det!",
        },
        follow: {
          title: "Följ",
          description: "Har du hittat en perfekt match? Följ företaget och missa inga nyheter.",
        },
        connect: {
          title: "Anslut",
          description: "Vill du att de får upp ögonen för dig? Gå med i deras talangpool!",
        },
      },
    },
  },
  "following-companies-screen": {
    "header-text": "Företag du följer",
    placeholder: "Du följer inga företag",
  },
  "industry-select": {
    "header-text": "Branscher",
    "all-selected": "Alla branscher",
    "empty-state": "Inga branscher valda",
  },
  "perk-select": {
    "header-text": "Förmåner",
    "all-selected": "Alla förmåner",
    "empty-state": "Inga förmåner valda",
  },
  "work-model": {
    onsite: "På plats",
    hybrid: "Hybrid",
    remote: "Distans",
  },
}
