/**
 * Holds the English text for buying, holding, transferring and scanning tickets, as nested plain
 * objects whose outer keys are the namespaces of a lookup path. A lookup walks down to a string,
 * or to a group with one, other and sometimes zero, where a count picks the form: in the cart
 * total, 0 gives "Total: 0 items", 1 gives "Total: 1 item" and 3 gives "Total: 3 items". Names
 * inside %{...} are filled in by the caller, so renaming one here breaks the text unless the
 * caller changes too. Colons in keys are part of the key, and \n is a deliberate line break.
 */
export const ticket = {
  ticket: {
    "buy:button-text": "Buy ticket",
    "get-free:button-text": "Get ticket",
    "count-indicator": "Ticket %{ticketNumber} of %{ticketCount}",
    "free:label": "Free",
    "minimum-price:label": "From %{priceLabel}",
    "release-date:label": "Release: %{date}",
    "time-left-until-release:label": "Release in %{timeWithSuffix}",
    "tickets-left-count:label": {
      one: "1 ticket left",
      other: "%{count} tickets left",
    },
    "tickets-are-available": "Tickets available",
    "sold-out:label": "Sold out",
    "expired:label": "Expired",
    "user-ticket:header-text": {
      one: "Ticket",
      other: "Tickets",
    },
    "transfer-ticket:button-text": "Transfer ticket",
    "update-app-to-transfer-ticket": {
      "short-instruction": "In order to transfer the ticket, please update the app to the latest version.",
      cta: "Update",
    },
    "update-app-to-receive-ticket": {
      title: "App is outdated",
      "short-instruction": "In order to claim the ticket, please update Kivo to the latest version.",
      cta: "Update",
    },
    "use-ticket:button-text": "Use ticket",
    "requested-info-answer-additional-cost": "Additional cost: %{priceLabel}",
    "ticket-item-header-text": "Your ticket",
    status: {
      label: {
        consumed: "Consumed",
        expired: "Expired",
        refunded: "Refunded",
        transferred: "Transferred",
      },
      info: {
        consumed: "%{date} at %{time}",
        expired: "%{date} at %{time}",
        refunded: "%{date} at %{time}",
        transferred: "%{date} at %{time}",
        "email-transferred-to": "to %{email}",
        "email-transferred-on": "%{date}, %{time}",
      },
    },
    "slide-to-use": "Slide to use",
    "section-title": {
      memberships: "Memberships",
      "ticket-details": "Ticket details",
      "requested-information-answers": "Requested information",
    },
    transfer: {
      title: "Transfer ticket",
      placeholder: "Could not find a ticket to transfer",
      instructions:
        "Enter the name, email address and any food preferences (if applicable) of the person you want to transfer the ticket to.",
      "submit-info": "Note: The ticket is sent via email and won't show up in the app.",
      "recipient-first-name:textfield-placeholder": "First name",
      "recipient-last-name:textfield-placeholder": "Last name",
      "food-preferences:textfield-label": "Food preferences",
      "food-preferences:textfield-placeholder": "E.g. vegetarian",
      success: "The ticket was successfully transferred",
      failure: "Something went wrong,\nPlease try again",
      "email-transferred-to": "The ticket has been transferred to %{email}",
      "already-transferred": "The ticket has already been transferred",
      "already-transferred-to": "The ticket has already been transferred to %{email}",
      "left-transfer:title": "Transfer to %{email}",
      error: {
        "recipient-does-not-exist": "The recipient does not have a Kivo account",
        "recipient-has-wrong-semester": {
          one: "The recipient is on semester %{semester} but the allowed semester is: %{allowedSemesters}",
          other: "The recipient is on semester %{semester} but allowed semesters are: %{allowedSemesters}",
        },
        "recipient-does-not-have-required-membership":
          'The recipient is missing a required membership: "%{membershipName}"',
        "recipient-does-not-have-membership-with-discount":
          'The recipient is missing a membership that was used to get a discount: "%{membershipName}"',
        "recipient-ticket-count-exceeded": "The recipient cannot buy more tickets of this type",
      },
    },
  },
  "ticket-cart": {
    "header-text": "Purchase tickets",
    "membership-required:label": {
      all: {
        one: "Required membership",
        other: "Required memberships",
      },
      any: {
        one: "Required membership",
        other: "Requires at least one membership",
      },
    },
    "membership-discounted-price-label": "Members price",
    "new-total": "The organiser has changed your total. Please check your order.",
    "total-ticket-count": {
      one: "Total: 1 item",
      other: "Total: %{count} items",
      zero: "Total: 0 items",
    },
    "continue:button-text": "Continue",
    "food-preferences": {
      title: "Food preferences",
      instructions: "Inform the event organizer about any food preferences.",
      "add-food-preferences:button-text": "Add food preferences",
      dialog: {
        title: "Submit food preferences",
        instructions:
          "Your food preferences will be saved for future purchases. These can later be edited inside profile settings.",
        "submit-food-preferences:button-text": "Submit",
        "success-message": "Your food preferences have been submitted",
      },
    },
    "discount-code-form": {
      "section-title": "Discount code",
      placeholder: "E.g. CODE_100",
      "return-key-label": "apply",
      "submit:button-text": "Apply",
      "invalid-code": "The provided code is invalid, please try again",
      information:
        "Discounts cannot be combined. If two or more discounts have been applied for a specific product, then the best discount for that product is always applied.",
    },
    "kivo-membership-update-prompt": {
      title: "Update required",
      "short-instruction": "In order to access this membership, please update Kivo to the latest version.",
      cta: "Update",
    },
    "ticket-type-card": {
      "counter-tooltip":
        "Now you can add tickets, continue and answer any questions 24 hours before the tickets are released",
    },
  },
  "requested-info-screen": {
    "header-text": "Requested info",
    "tickets-still-not-reserved:info-text": {
      one: "Your ticket is still not reserved.\nContinue to checkout to complete your order.",
      other: "Your tickets are still not reserved.\nContinue to checkout to complete your order.",
    },
    "question-title": {
      one: "Question",
      other: "Question %{index}",
    },
    "required-question-title": {
      one: "Question*",
      other: "Question %{index}*",
    },
    "related-ticket-type-list-title": {
      one: "Concerns tickets of the following type",
      other: "Concerns tickets of the following types",
    },
    "multi-choice-field": {
      placeholder: "Pick one or more",
    },
    "continue-to-checkout:button-text": "Continue to checkout",
    "ticket-type:label": "Refers to ticket type",
    "ticket-number:label": "Ticket %{number}",
    "see-your-answers:button-text": {
      one: "See your answer",
      other: "See your answers",
    },
    "user-answer-heading": "Your answer",
  },
  "ticket-scanner": {
    "grant-camera-permission": {
      information: "No camera access",
      "button-text": "Grant permission",
    },
    "ticket-details": {
      title: {
        success: "Ticket consumed",
        failure: "Ticket no longer available",
      },
      "status-update-timestamp": {
        success: "Consumed just now",
        "consumed-at": "Ticket was consumed %{dateOrTime}",
        "transferred-at": "Ticket was transferred %{dateOrTime}",
        "refunded-at": "Ticket was refunded %{dateOrTime}",
      },
      "required-membership": {
        "expired-at": "Expired: %{date}",
        "next-activation-at": "Next activation: %{date}",
        "no-membership-added": "The ticket holder has not added this membership to Kivo",
      },
      "unverified-required-memberships": {
        title: {
          one: "Unverified membership",
          other: "Unverified memberships",
        },
        information: {
          one: "This ticket has been transferred via email and we are unable to verify the following membership inside the Kivo app.",
          other:
            "This ticket has been transferred via email and we are unable to verify the following memberships inside the Kivo app.",
        },
      },
      "unconsume-ticket": {
        title: "Are you sure you want to restore this ticket?",
        information: "This will mean the ticket can be consumed again.",
        "button-text": "Undo consume ticket",
        "success-message": "Ticket has been restored",
      },
    },
    error: {
      "invalid-qr-code": {
        title: "Invalid QR code",
        message: "Sorry, we don't recognize this QR code.",
      },
      "wrong-event": {
        title: "Wrong event",
        message: "It seems that the ticket does not match this event.",
      },
      generic: {
        title: "Something went wrong",
        message: "Please try scanning the ticket again.",
      },
    },
    "update-app-to-open-ticket-scanner": {
      title: "App is outdated",
      "short-instruction":
        "In order to open the ticket scanner using a link, please update Kivo to the latest version.",
      cta: "Update",
    },
    "faq-screen": {
      "header-text": "Kivo Scanner FAQ",
    },
    unauthorized: {
      title: "Unauthorized",
      message: "You are not authorized to use the ticket scanner.\nPlease contact the event organizer.",
    },
  },
}
