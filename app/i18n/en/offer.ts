/**
 * Covers English text for browsing, filtering and redeeming offers, from the list to the discount
 * code and the redeem result. The ending-soon forms work on whole hours rounded down: 0 gives
 * "less than 1 hour", 1 gives "1 hour" and 5 gives "5 hours". Waiting time has two forms, one
 * taking a date and one a remaining time, and both recur in the redeem failure text. The five sort
 * keys appear under the sort options and again in the summary, so a new sort order needs both
 * entries. The summary has type labels for local and online but none for all, so a caller must
 * leave that label out when nothing is narrowed.
 */
export const offer = {
  offers: {
    "header-text": {
      locations: "Offer locations",
      "owner-offers": "Offers by %{ownerName}",
    },
    action: {
      save: "Save offer",
      share: "Share offer",
    },
    "section-title": {
      locations: "Locations",
      "more-offers-from-owner": "Other offers from %{ownerName}",
    },
    "redeemable-at": "Redeemable again at %{date}",
    "redeemable-in": "Redeemable again in %{timeRemaining}",
    "last-redeemed-at": "Last redeemed at %{date}",
    "end-date": "Deal ends %{endDate}",
    expired: "Expired",
    "ending-soon": {
      zero: "Ending in less than 1 hour!",
      one: "Ending in 1 hour!",
      other: "Ending in %{count} hours!",
    },
    "empty-state": {
      detail: {
        "header-text": "Back to offers",
        expired: "This offer is no longer available",
      },
      feed: "No offers found\nTry changing your filter",
    },
    "missing-required-membership-dialog": {
      title: {
        one: "Missing membership",
        other: "Missing memberships",
      },
      message: {
        "membership-required": "Before you can use this offer you have to acquire the required membership.",
        "any-of-multiple-memberships-required":
          "Before you can use this offer you have to acquire at least one of the required memberships.",
        "all-of-multiple-memberships-required":
          "Before you can use this offer you have to acquire all of the required memberships.",
      },
    },
    filter: {
      "header-text": "Filter offers",
      "reset:button-text": "Reset filter",
      "location-type": {
        "section-title": "Specific offers",
        option: {
          all: "View all",
          online: "Online offers only",
          local: "Local offers only",
          "local:helper-text": "Everything within a 5km radius",
        },
        "location-permission-dialog": {
          title: "Location permission required",
          message:
            "In order to filter for local offers, Kivo needs permission to track the location of this device",
        },
      },
      "category-select": {
        "header-text": "Categories",
        "all-selected": "All categories",
        "empty-state": "No categories selected",
      },
      "sort-type": {
        "section-title": "Sort",
        option: {
          "company-name-asc": "Company name: A to Z",
          "company-name-desc": "Company name: Z to A",
          "time-ending-soon": "Time: Ending soon",
          "time-new": "Time: Newly added",
          proximity: "Distance: Closest",
        },
        "location-permission-dialog": {
          title: "Location permission required",
          message:
            "In order to sort offers by proximity, Kivo needs permission to track the location of this device",
        },
      },
      summary: {
        "selected-type:label": {
          local: "Type: Local",
          online: "Type: Online",
        },
        "category-count:label": "Categories: %{count}",
        "sorted-by:label": {
          "company-name-asc": "Sorted by company: A to Z",
          "company-name-desc": "Sorted by company: Z to A",
          "time-ending-soon": "Sorted by: Ending soon",
          "time-new": "Sorted by: Newly added",
          proximity: "Sorted by: Closest",
        },
      },
    },
    "select-screen": {
      "header-text": "Select offer",
      "cta-question": "Which offer are you trying to redeem?",
    },
    "code-screen": {
      "header-text": "Discount code",
      "here-is-your-code:info-text": "Here's your discount code",
      "copy-code-and-go-to-website:button-text": "Copy & Continue",
      error: {
        "merchant-discount-codes-depleted": "This campaign has run out of discount codes",
        fallback: "Something went wrong while fetching the discount code",
      },
    },
    "consume-feedback-screen": {
      success: {
        title: "Offer successfully redeemed",
        message: "Show this as proof to the merchant",
      },
      failure: {
        "offer-is-inactive": "Offer is no longer active",
        "unable-to-redeem-offer": {
          "redeemable-at": "You can redeem this offer again at %{date}",
          "redeemable-in": "You can redeem this offer again in %{timeRemaining}",
        },
      },
      error: {
        title: "Something went wrong while redeeming the offer",
        message: "Please try redeeming the offer again or contact support",
      },
    },
    "main-cta": {
      "redeem-in-store": "Redeem",
      "get-discount-code": "Get discount code",
      "go-to-website": "View offer",
    },
    "feed-carousel": {
      title: "Check out these offers!",
    },
  },
}
