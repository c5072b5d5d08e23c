/**
 * Holds English text for finding, connecting, applying for, buying and viewing memberships.
 * Wording is picked by key for a state and by one or other for a number, with dates and names
 * filled in through %{}. The quotient takes two counts, so 2 and 5 give "2 / 5 active". "Expires
 * %{numberOfDays}" adds no unit or preposition, so the value must be a finished phrase such as "in
 * 3 days"; a bare 3 would read "Expires 3". The any and all rules for required memberships are
 * worded in the detail section, the toaster and the list headers, so a change of meaning must
 * reach them together.
 */
export const membership = {
  membership: {
    "release-date:label": "Release: %{date}",
    "memberships-are-available": "Memberships available",
    "expired:label": "Expired",
  },
  "add-membership-cta": {
    "section-title": "Memberships",
    instructions: {
      one: "Add a membership and gain access to exclusive ticket types and membership discounts.",
      other: "Add memberships and gain access to exclusive ticket types and membership discounts.",
    },
    "connected-membership-quotient": "%{connectedMembershipCount} / %{totalMembershipCount} active",
    "connected-count": {
      one: "%{count} active",
      other: "%{count} active",
      zero: "%{count} active",
    },
    "add-membership:button-text": {
      one: "Add membership",
      other: "Add memberships",
    },
  },
  "membership-card": {
    "valid-thru": "Valid thru",
    "active-from": "Active on",
    status: {
      lifetime: "Lifetime",
      expired: "Expired",
    },
  },
  "membership-detail": {
    placeholder: "Could not find the membership",
    "become-a-member:button-text": "Become a member",
    "renew-membership:button-text": "Renew membership",
    "view-application:button-text": "View application",
    "view-invitation:button-text": "View invite",
    "required-memberships-section": {
      title: {
        one: "Required membership",
        other: "Required memberships",
      },
      "info-text": {
        "requires-any": "At least one membership is required",
        "requires-all": "All memberships are required",
      },
    },
    "membership-history-section": {
      title: "Membership history",
      "period-name-placeholder": "Membership",
      status: {
        active: "Active",
        expired: "Expired",
        "expires-soon": "Expires soon",
        pending: "Pending",
      },
    },
  },
  "membership-application": {
    "detail-screen": {
      "header-text": {
        application: "Application overview",
        invitation: "Invite overview",
      },
      placeholder: "Could not find the membership application",
      "last-updated-at-date-and-time": "Last updated on %{date} at %{time}",
      "message-from-reviewer": {
        "section-title": "Message from the reviewer",
        "fix-comments:info-text":
          "Please go through the reviewer's comments. When ready, request a new review below.",
      },
      "update-answers:button-text": "Update answers",
      "update-application:button-text": "Update application",
      "request-review:button-text": "Request review",
      "continue-checkout:button-text": "Continue checkout",
      "withdraw-application:button-text": "Withdraw",
      "accept-invitation:button-text": "Accept",
      "reject-invitation:button-text": "Reject",
      "required-memberships-toaster": {
        "requires-any": "Cannot continue unless at least one required membership is active",
        "requires-all": "Cannot continue unless all required memberships are active",
      },
      "requested-periods-section": {
        title: {
          one: "Requested membership",
          other: "Requested memberships",
        },
        "period-name-label": "Period name",
        "valid-period-label": "Valid period",
        "price-label": "Price",
      },
      "answers-section": {
        title: "Your answers",
        "checkbox-answer": {
          yes: "Yes",
          no: "No",
        },
      },
      "history-section": {
        title: "History",
        "status-label": {
          "application-pending-review": "Application sent for review",
          "application-needs-more-info": "The administrator requested updates",
          "application-withdrawn": "You withdrew your application",
          "application-approved": "The application was approved and is ready for checkout",
          "application-rejected": "The application was rejected",
          "invite-received": "Membership invitation received",
          "invite-rejected": "You rejected the invite",
          "purchase-completed": "Purchase completed successfully",
        },
      },
    },
    status: {
      "action-needed": "Action needed",
      "under-review": "Under review",
      rejected: "Rejected",
      invited: "Invited",
    },
    "claim-invite": {
      status: {
        "already-member": "You already own this membership",
        "claimed-by-other-user": "This invite has already been claimed by another account",
        unknonwn: "Something went wrong when loading the membership invite",
      },
    },
  },
  "membership-checkout": {
    "header-text": "Purchase membership",
    "membership-period-card": {
      "lifetime-membership-label": "Lifetime",
      "already-owned-indicator": "Already owned",
    },
    "application-form": {
      "header-text": "Application form",
      "primary-cta:button-text": {
        "requires-review": "Continue",
        "ready-to-checkout": "Continue to checkout",
      },
    },
    "under-review-screen": {
      "header-text": "Under review",
      message: {
        title: "Your application is under review",
        body: "You will be notified once the administrator has reviewed your application.",
        "payment-info": "You will be able to process your payment once approved.",
      },
      "view-membership:button-text": "View membership",
    },
    "checkout-screen": {
      "requires-review": {
        "header-text": "Summary",
        instructions: "Please confirm your application.",
        "instructions-with-payment-info":
          "Please confirm your application. You will be able to process your payment once approved.",
        "confirm-application": "Confirm",
      },
      "failed-purchase:error-message": {
        one: "Failed to purchase membership",
        other: "Failed to purchase memberships",
      },
      instructions: "Confirm your order to purchase your membership.",
      "view-membership:button-text": "View membership",
    },
  },
  "membership-screen": {
    "header-text": "Memberships",
    placeholder: "Your memberships will appear here",
    "connect-to-any-membership-instructions": "Already a member? Connect your membership to Kivo below.",
    "membership-list": {
      "section-title": "Your memberships",
    },
    "membership-type-list": {
      "section-title": "Available memberships",
      placeholder: "No memberships to add right now",
    },
    "membership-status": {
      active: "Valid to %{expirationDate}",
      expired: "Expired on %{expirationDate}",
      "expires-soon": "Expires %{numberOfDays}",
      "life-time": "Lifetime membership",
      pending: "Valid from %{membershipStartDate}",
    },
  },
  "memberships-screen": {
    "header-text": "Memberships",
    "required-memberships-all-header-text": "Required memberships",
    "required-memberships-any-header-text": "Requires at least one",
  },
  "memberships-explorer": {
    "memberships-tab": {
      title: "Memberships",
      placeholder: "No available memberships",
    },
    "applications-tab": {
      title: "Applications",
      placeholder: "You have no applications pending",
    },
    "invitations-tab": {
      title: "Invites",
      placeholder: "You have no more invites",
    },
    "user-memberships-list": {
      title: "My memberships",
      placeholder: "You have no memberships yet",
    },
  },
  "membership-search": {
    "field-placeholder": "Search memberships",
    "empty-state": "No memberships found",
  },
  "add-membership-screen": {
    "header-text": "Add membership",
    "memlist-instructions":
      '"%{membershipName}" is provided by a third party. To connect your membership, please enter the details below.',
    "montania-instructions":
      '"%{membershipName}" is provided by a third party. To connect your membership, please enter the details below.',
    "unicore-instructions":
      '"%{membershipName}" is provided by a third party. To connect your membership, please enter the details below.',
    "personal-number:textfield-label": "Personal number",
    "personal-number:textfield-placeholder": "E.g. 920101XXXX",
    "personal-number:disclaimer": {
      "part-1:disclaimer-text": "We do not store your information. For more information you can view our",
      "part-2:link-to-terms-and-conditions": "Terms & Conditions",
    },
    "connect-membership:button-text": "Connect membership",
    success: "The membership has been successfully added to your account",
    error: {
      "invalid-personal-number": "Must be a valid Swedish personal identity number",
      "membership-member-not-found": "Could not find a member matching the provided credentials",
    },
  },
}
