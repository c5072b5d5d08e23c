/** The names of controls that show an icon only. */
export const accessibility = {
  accessibility: {
    back: "Back",
    clear: "Clear",
    close: "Close",
    filter: "Filter",
    home: "Home",
    "hide-password": "Hide password",
    menu: "Menu",
    notifications: "Notifications",
    profile: "Profile",
    save: "Save",
    saved: "Saved",
    scan: "Scan",
    search: "Search",
    send: "Send",
    settings: "Settings",
    share: "Share",
    "show-password": "Show password",
  },
}
