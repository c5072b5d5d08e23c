/**
 * Carries the Swedish wording for finding, applying for, buying and connecting memberships. Many
 * texts come in one and other forms that read the same, because \"medlemskap\" does not change in
 * the plural; connected-count does differ, giving \"0 aktiva\", \"1 aktivt\" and \"3 aktiva\".
 * Keys ending in requires-any and requires-all state different conditions, at least one membership
 * against all of them, so they must follow the rule being enforced. \"Går ut %{numberOfDays}\" has
 * no unit or preposition, so the value must be a whole phrase such as \"om 3 dagar\". The
 * personal-number disclaimer is split so that its last word can be a link; the parts need a space
 * between them.
 */
export const membership = {
  membership: {
    "release-date:label": "Släpps: %{date}",
    "memberships-are-available": "Medlemskap finns",
    "expired:label": "Säljs inte längre",
  },
  "add-membership-cta": {
    "section-title": "Medlemskap",
    instructions: {
      one: "Lägg till ett medlemskap och få tillgång till exklusiva biljetter och medlemsrabatter.",
      other: "Lägg till medlemskap och få tillgång till exklusiva biljetter och medlemsrabatter.",
    },
    "connected-membership-quotient": "%{connectedMembershipCount} / %{totalMembershipCount} aktiva",
    "connected-count": {
      one: "%{count} aktivt",
      other: "%{count} aktiva",
      zero: "%{count} aktiva",
    },
    "add-membership:button-text": {
      one: "Lägg till medlemskap",
      other: "Lägg till medlemskap",
    },
  },
  "membership-card": {
    "valid-thru": "Giltigt till",
    "active-from": "Aktivt från",
    status: {
      lifetime: "Livstid",
      expired: "Utgånget",
    },
  },
  "membership-detail": {
    placeholder: "Hittade inte medlemskapet",
    "become-a-member:button-text": "Bli medlem",
    "renew-membership:button-text": "Förnya medlemskapet",
    "view-application:button-text": "Visa ansökan",
    "view-invitation:button-text": "Visa inbjudan",
    "required-memberships-section": {
      title: {
        one: "Medlemskap som krävs",
        other: "Medlemskap som krävs",
      },
      "info-text": {
        "requires-any": "Du behöver minst ett av medlemskapen",
        "requires-all": "Du behöver alla medlemskapen",
      },
    },
    "membership-history-section": {
      title: "Medlemshistorik",
      "period-name-placeholder": "Medlemskap",
      status: {
        active: "Aktivt",
        expired: "Utgånget",
        "expires-soon": "Går snart ut",
        pending: "Kommande",
      },
    },
  },
  "membership-application": {
    "detail-screen": {
      "header-text": {
        application: "Din ansökan",
        invitation: "Din inbjudan",
      },
      placeholder: "Hittade inte ansökan om medlemskap",
      "last-updated-at-date-and-time": "Uppdaterades senast %{date} kl. %{time}",
      "message-from-reviewer": {
        "section-title": "Meddelande från granskaren",
        "fix-comments:info-text":
          "Gå igenom granskarens kommentarer. När du är klar kan du begära en ny granskning här nedanför.",
      },
      "update-answers:button-text": "Uppdatera svaren",
      "update-application:button-text": "Uppdatera ansökan",
      "request-review:button-text": "Begär granskning",
      "continue-checkout:button-text": "Fortsätt till kassan",
      "withdraw-application:button-text": "Dra tillbaka",
      "accept-invitation:button-text": "Tacka ja",
      "reject-invitation:button-text": "Tacka nej",
      "required-memberships-toaster": {
        "requires-any": "Du behöver minst ett aktivt medlemskap av dem som krävs för att gå vidare",
        "requires-all": "Alla medlemskap som krävs måste vara aktiva för att du ska kunna gå vidare",
      },
      "requested-periods-section": {
        title: {
          one: "Medlemskap du söker",
          other: "Medlemskap du söker",
        },
        "period-name-label": "Period",
        "valid-period-label": "Giltigt",
        "price-label": "Pris",
      },
      "answers-section": {
        title: "Dina svar",
        "checkbox-answer": {
          yes: "Ja",
          no: "Nej",
        },
      },
      "history-section": {
        title: "Historik",
        "status-label": {
          "application-pending-review": "Ansökan skickades för granskning",
          "application-needs-more-info": "Administratören bad om ändringar",
          "application-withdrawn": "Du drog tillbaka din ansökan",
          "application-approved": "Ansökan godkändes och du kan gå till kassan",
          "application-rejected": "Ansökan avslogs",
          "invite-received": "Du fick en inbjudan till medlemskapet",
          "invite-rejected": "Du tackade nej till inbjudan",
          "purchase-completed": "Köpet är klart",
        },
      },
    },
    status: {
      "action-needed": "Åtgärd krävs",
      "under-review": "Granskas",
      rejected: "Avslagen",
      invited: "Inbjuden",
    },
    "claim-invite": {
      status: {
        "already-member": "Du har redan det här medlemskapet",
        "claimed-by-other-user": "Inbjudan har redan använts av ett annat konto",
        unknonwn: "Något gick fel när inbjudan till medlemskapet skulle laddas",
      },
    },
  },
  "membership-checkout": {
    "header-text": "Köp medlemskap",
    "membership-period-card": {
      "lifetime-membership-label": "Livstid",
      "already-owned-indicator": "Har du redan",
    },
    "application-form": {
      "header-text": "Ansökan",
      "primary-cta:button-text": {
        "requires-review": "Fortsätt",
        "ready-to-checkout": "Fortsätt till kassan",
      },
    },
    "under-review-screen": {
      "header-text": "Granskas",
      message: {
        title: "Din ansökan granskas",
        body: "Du får en notis när administratören har gått igenom din ansökan.",
        "payment-info": "Du kan betala när den är godkänd.",
      },
      "view-membership:button-text": "Visa medlemskapet",
    },
    "checkout-screen": {
      "requires-review": {
        "header-text": "Sammanfattning",
        instructions: "Bekräfta din ansökan.",
        "instructions-with-payment-info": "Bekräfta din ansökan. Du kan betala när den är godkänd.",
        "confirm-application": "Bekräfta",
      },
      "failed-purchase:error-message": {
        one: "Det gick inte att köpa medlemskapet",
        other: "Det gick inte att köpa medlemskapen",
      },
      instructions: "Bekräfta din beställning för att köpa ditt medlemskap.",
      "view-membership:button-text": "Visa medlemskapet",
    },
  },
  "membership-screen": {
    "header-text": "Medlemskap",
    placeholder: "Här kommer du att se dina medlemskap",
    "connect-to-any-membership-instructions": "Redan medlem? Anslut ditt medlemskap till Kivo här nedanför.",
    "membership-list": {
      "section-title": "Dina medlemskap",
    },
    "membership-type-list": {
      "section-title": "Tillgängliga medlemskap",
      placeholder: "Det finns inga medlemskap att lägga till just nu",
    },
    "membership-status": {
      active: "Giltigt till %{expirationDate}",
      expired: "Gick ut %{expirationDate}",
      "expires-soon": "Går ut %{numberOfDays}",
      "life-time": "Livstidsmedlemskap",
      pending: "Giltigt från %{membershipStartDate}",
    },
  },
  "memberships-screen": {
    "header-text": "Medlemskap",
    "required-memberships-all-header-text": "Medlemskap som krävs",
    "required-memberships-any-header-text": "Minst ett krävs",
  },
  "memberships-explorer": {
    "memberships-tab": {
      title: "Medlemskap",
      placeholder: "Inga tillgängliga medlemskap",
    },
    "applications-tab": {
      title: "Ansökningar",
      placeholder: "Du har inga pågående ansökningar",
    },
    "invitations-tab": {
      title: "Inbjudningar",
      placeholder: "Du har inga fler inbjudningar",
    },
    "user-memberships-list": {
      title: "Mina medlemskap",
      placeholder: "Du har inga medlemskap än",
    },
  },
  "membership-search": {
    "field-placeholder": "Sök medlemskap",
    "empty-state": "Inga medlemskap hittades",
  },
  "add-membership-screen": {
    "header-text": "Lägg till medlemskap",
    "memlist-instructions":
      "”%{membershipName}” tillhandahålls av en tredje part. Fyll i uppgifterna nedan för att ansluta ditt medlemskap.",
    "montania-instructions":
      "”%{membershipName}” tillhandahålls av en tredje part. Fyll i uppgifterna nedan för att ansluta ditt medlemskap.",
    "unicore-instructions":
      "”%{membershipName}” tillhandahålls av en tredje part. Fyll i uppgifterna nedan för att ansluta ditt medlemskap.",
    "personal-number:textfield-label": "Personnummer",
    "personal-number:textfield-placeholder": "T.ex. 920101XXXX",
    "personal-number:disclaimer": {
      "part-1:disclaimer-text": "Vi sparar inte dina uppgifter. Läs mer i våra",
      "part-2:link-to-terms-and-conditions": "villkor",
    },
    "connect-membership:button-text": "Anslut medlemskap",
    success: "Medlemskapet är tillagt på ditt konto",
    error: {
      "invalid-personal-number": "Måste vara ett giltigt svenskt personnummer",
      "membership-member-not-found": "Hittade ingen medlem med de uppgifterna",
    },
  },
}
