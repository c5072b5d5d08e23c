/**
 * Contains English text for writing, editing, reading and reporting posts and the replies under
 * them. Posts and replies have parallel entries for input labels, length errors and failed edits,
 * so a change to one usually has a counterpart in the other. The detail header depends on who
 * posted: the event form needs eventName, while the company and department forms are fixed. In
 * view-comments, one leaves the number out and other inserts it, so 1 gives "View comment" and 4
 * gives "View 4 comments". There is no zero text, so a post without comments has no wording of its
 * own here.
 */
export const post = {
  posts: {
    placeholder: "Posts will appear here",
    create: {
      "post-input-label": "Post a message",
      error: {
        "too-long": "The message is too long",
      },
    },
    edit: {
      "generic-error:toaster": "Failed to edit post due to an error. Please try again or contact support.",
    },
    comments: {
      create: {
        "comment-input-label": "Comment on post",
        error: {
          "too-long": "The reply is too long",
        },
      },
      edit: {
        "generic-error:toaster": "Failed to edit reply due to an error. Please try again or contact support.",
      },
    },
    "post-card": {
      action: {
        edit: "Edit post",
        report: "Report content",
      },
    },
  },
  "post-detail-screen": {
    "header-text": {
      event: "Post in %{eventName}",
      company: "Company post",
      department: "Department post",
    },
    action: {
      "subscribe-notifications": "Enable notifications",
      "unsubscribe-notifications": "Disable notifications",
      "copy-to-clipboard": "Copy post",
      "go-to-event": "View event",
    },
    comment: {
      action: {
        edit: "Edit reply",
        "copy-to-clipboard": "Copy reply",
        report: "Report content",
      },
    },
    "reply-in-thread:button-text": "Reply",
  },
  "posts-section": {
    "latest-post-heading": "Latest post",
    "event-posts-heading": "Event posts",
    "latest-post-date-time": "%{date} at %{time}",
    "view-all-posts:button-text": "View all posts",
  },
  interactions: {
    "view-comments": {
      one: "View comment",
      other: "View %{count} comments",
    },
  },
  "reactions-list": {
    "all-selected": "All",
  },
}
