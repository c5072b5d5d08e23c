/**
 * Gives English text for exploring, following and reading about departments, and for the levels of
 * the organisation tree they sit in. Counts of unions, sections and departments use zero, one and
 * other, so 0 reads "No unions", 1 reads "1 union" and 4 reads "4 unions". The same three counts
 * are repeated for the campus and department explorers and need changing in both. The following
 * and suggested headings take itemCount with no plural forms, so 0 shows as "Following (0)". In
 * the admin information text, the double line breaks separate three paragraphs, and the dashboard
 * and support addresses are passed in by the caller instead of being written into the text.
 */
export const organisation = {
  "campus-explorer": {
    "for-you-tab": {
      title: "For you",
      placeholder: "Nothing to show right now.\nCheck out the Explore tab ☝",
    },
    "explor-tab": { title: "Explore" },
    search: {
      "field-placeholder": "Search your campus",
      "empty-state": "No matches. Try another search!",
    },
    "union-count": { one: "1 union", other: "%{count} unions", zero: "No unions" },
    "section-count": { one: "1 section", other: "%{count} sections", zero: "No sections" },
    "department-count": { one: "1 department", other: "%{count} departments", zero: "No departments" },
  },
  department: { placeholder: "We couldn't find this department" },
  "department-detail": {
    action: {
      "edit-profile": "Edit profile",
      follow: "Follow",
      unfollow: "Stop following",
      share: "Share",
      "visit-website": "Visit website",
      "send-email": "Send email",
    },
    "section-title": { activities: "Events" },
    "memberships-section": {
      title: "Memberships",
      "view-all-memberships:button-text": "View all memberships",
    },
    "description-placeholder": "%{departmentName} has not provided a description",
  },
  "department-explorer": {
    "header-text": "Explore departments",
    search: {
      "field-placeholder": "Search departments",
      "empty-state": "No matches. Try another search!",
    },
    instructions: "Follow a department to see its events and posts in your feed.",
    "union-count": { one: "1 union", other: "%{count} unions", zero: "No unions" },
    "section-count": { one: "1 section", other: "%{count} sections", zero: "No sections" },
    "department-count": { one: "1 department", other: "%{count} departments", zero: "No departments" },
    "org-node-department-section-title": "Departments",
    "show-all": {
      union: "Show all unions",
      section: "Show all sections",
      department: "Show all departments",
    },
    "show-less": {
      union: "Show fewer unions",
      section: "Show fewer sections",
      department: "Show fewer departments",
    },
    "department-list": {
      "following-count": "Following (%{itemCount})",
      "suggested-count": "Suggested (%{itemCount})",
      "follow-all:button-text": "Follow all",
      "unfollow-all:button-text": "Unfollow all",
    },
  },
  "department-posts-screen": {
    "header-text": "Department posts",
    "author-wrote-a-post": "<f>%{author}</f> wrote a post",
  },
  "department-user-info": {
    "is-user-department-administrator:question-before-cta": "Do you administrate a department?",
    "go-to:button-text": "Read more",
    "header-text": "Info to department admins",
    "info-text-heading": "Good to know before proceeding",
    "info-text-body":
      "The Kivo app is where students find events and buy tickets.\n\nYou create and manage your events on the student dashboard, %{dashboardAddress}. To get in, you need an invitation from someone who already administrates the department. The dashboard only works in desktop browsers.\n\nIs your department not on Kivo yet? Write to %{supportAddress} and we'll help you get started.",
  },
  "departments-screen": {
    "header-text": "Departments",
    placeholder: "No departments found",
  },
  "department-followers-screen": { "header-text": "Users following %{departmentName}" },
  "following-departments-screen": {
    "header-text": "Following Departments",
    placeholder: "You are not following any departments",
  },
  "zyr-node": {
    root: "All countries",
    country: "Country",
    school: "School",
    union: "Student union",
    section: "Section",
  },
  "zyr-node-detail": {
    "view-all": "View all (%{restCount})",
    "parent-node-name:link-text": "Belongs to %{zyrNodeName}",
  },
}
