/** The names of controls that show an icon only. */
export const accessibility = {
  accessibility: {
    back: "Tillbaka",
    clear: "Rensa",
    close: "Stäng",
    filter: "Filtrera",
    home: "Hem",
    "hide-password": "Dölj lösenordet",
    menu: "Meny",
    notifications: "Notiser",
    profile: "Profil",
    save: "Spara",
    saved: "Sparad",
    scan: "Skanna",
    search: "Sök",
    send: "Skicka",
    settings: "Inställningar",
    share: "Dela",
    "show-password": "Visa lösenordet",
  },
}
