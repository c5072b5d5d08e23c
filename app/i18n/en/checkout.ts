/**
 * Gives the English wording for buying and ordering, first for any product and then for tickets,
 * which can be released at a set time and are reserved for a limited while. The second group
 * repeats some names of the first with wording that fits tickets, so the caller chooses the group
 * first and the entry after that. Much of the text tells the user how sure the outcome of a
 * payment is, and the entry has to match what is really known at that moment.
 */
export const checkout = {
  checkout: {
    "header-text": "Checkout",
    placeholder: "Kivo cannot process payments at the moment.\nPlease try again later.",
    instructions: {
      one: "Confirm your order and reserve your product.",
      other: "Confirm your order and reserve your products.",
    },
    "summary:total-row-label": "Total",
    summary: {
      "section-title": "Overview",
      "discout-row:label": "Discount applied",
      "additional-costs-row:label": "Additional costs",
    },
    "confirm-purchase": "Confirm purchase",
    "go-back-dialog": {
      title: "Are you sure you want to leave checkout?",
      "leave-checkout:button-text": "Leave checkout",
      "payment-message":
        "Your payment is being confirmed. It goes on if you leave, and we'll tell you how it went.",
    },
    "earlier-payment:info-text":
      "Your last payment is still being confirmed.\nYou can buy more when we know how it went.",
    "earlier-order:info-text":
      "Your last order is still being confirmed.\nYou can order more when we know how it went.",
    "held-up:info-text":
      "We can't see what you already have at the moment.\nYour order goes on by itself as soon as we can.",
    "unanswered:info-text":
      "We got no answer to your order, and are checking whether it went through.\nYou can leave this page. We'll tell you how it went.",
    "unsettled-payment:info-text":
      "We're checking how your payment went.\nYou can leave this page. We'll tell you how it went.",
    "left-order": {
      free: { title: "Your order went through", message: "%{name}: you have got %{items}." },
      paid: { title: "Payment successful", message: "You have paid for %{name}." },
      unpaid: {
        title: "Payment failed",
        message: "You haven't been charged for %{name}, and nothing was bought.",
      },
      "not-ordered": {
        title: "Your order didn't go through",
        message: "%{name}: nothing was ordered. You can try again.",
      },
      unclear: {
        title: "We can't tell how your payment went",
        message:
          "You may have been charged for %{name}. Check your bank account before you buy again, or write to %{supportAddress} and we'll help you.",
      },
    },
    "failed-to-reserve-tickets:error-message": {
      one: "Failed to reserve ticket",
      other: "Failed to reserve tickets",
    },
    "pending-feedback": {
      "do-not-leave-this-page": "Do not leave this page",
      "1": "We are checking for available tickets…",
      "2": "Hang tight, we are still checking…",
      "3": "Seems to be a popular event, stand by…",
      "4": "Lots of other people wanting tickets, stand by…",
      "5": "Heavy traffic it seems, stand by…",
      "6": "You really have good patience, soon enough…",
      "7": "Good things will come to those who wait…",
      "8": "Still here?",
    },
    "pending-payment:info-text": {
      one: "Enter your payment details.",
      other: "Enter your payment details.",
    },
    "pending-payment-with-payment-details:info-text": {
      one: "Review your payment details and complete purchase.",
      other: "Review your payment details and complete purchase.",
    },
    "payment-method": {
      "section-title": "Payment method",
      "choose-payment-method:button-text": "+ Add payment method",
    },
    "complete-purchase:button-text": "Complete purchase",
    success: {
      "header-text": "Purchase completed",
      "with-payment:callout-text": "Payment successful.\nThank you for your purchase!",
      "without-payment:callout-text": "Thank you for your purchase!",
    },
    "payment-cancelled:callout-text": "You cancelled the payment.\nComplete the purchase to try again.",
    "payment-unanswered:callout-text": "The payment provider didn't answer.\nPlease try again.",
    "failure:callout-text": "Oh no! That didn't work.\nPlease check your payment details and try again.",
  },
  "ticket-checkout": {
    instructions: {
      one: "Confirm your order and reserve your ticket.",
      other: "Confirm your order and reserve your tickets.",
    },
    "auto-reserve-ticket-instructions": {
      title: {
        one: "You can auto-reserve ticket at release",
        other: "You can auto-reserve tickets at release",
      },
      body: {
        one: 'Press "Auto-reserve ticket" to automatically reserve your ticket when they are released. The button will be activated when there are 10 minutes left until the ticket release.',
        other:
          'Press "Auto-reserve tickets" to automatically reserve your tickets when they are released. The button will be activated when there are 10 minutes left until the ticket release.',
      },
    },
    "pending-release:info-text": "The tickets will be released in %{eta}",
    "will-auto-reserve-tickets:info-text": {
      one: "The tickets will be released in %{eta}\nDo not leave this page. We'll attempt to reserve your ticket as soon as they're released.",
      other:
        "The tickets will be released in %{eta}\nDo not leave this page. We'll attempt to reserve your tickets as soon as they're released.",
    },
    "auto-reserve-tickets:button-text": {
      one: "Auto-reserve ticket",
      other: "Auto-reserve tickets",
    },
    "reserve-tickets:button-text": {
      one: "Reserve ticket",
      other: "Reserve tickets",
    },
    "pending-payment:info-text": {
      one: "Ticket reserved for %{timeRemaining}.\nEnter your payment details and complete purchase.",
      other: "Tickets reserved for %{timeRemaining}.\nEnter your payment details and complete purchase.",
    },
    "pending-payment-with-payment-details:info-text": {
      one: "Ticket reserved for %{timeRemaining}.\nReview your payment details and complete purchase.",
      other: "Tickets reserved for %{timeRemaining}.\nReview your payment details and complete purchase.",
    },
    "go-back-dialog-message": "Your progress will be lost.",
    success: {
      "view-event:button-text": "View event",
      "add-to-calendar:button-text": "Add to calendar",
    },
  },
}
