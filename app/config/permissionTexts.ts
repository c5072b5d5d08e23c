/**
 * Why the app asks for a permission, as iOS shows it, by language. Read by `app.config.ts`, outside the app.
 * The store refuses apps that could ask without a text, so there is one for what the app never asks for, too.
 */
const en = {
  NSCalendarsFullAccessUsageDescription: "Kivo uses this to add events to the calendar that you choose.",
  NSCalendarsUsageDescription: "Kivo uses this to add events to the calendar that you choose.",
  NSCameraUsageDescription: "Kivo uses this to scan tickets and to take your pictures.",
  NSLocationWhenInUseUsageDescription: "Kivo uses this to show you what is near, and how far it is.",
  NSLocationAlwaysAndWhenInUseUsageDescription: "Kivo only needs your location while you use the app.",
  NSLocationAlwaysUsageDescription: "Kivo only needs your location while you use the app.",
  NSMotionUsageDescription: "Kivo doesn't use your motion activity.",
  NSPhotoLibraryUsageDescription: "Kivo uses this to let you pick pictures for your profile and your posts.",
  NSUserTrackingUsageDescription: "Kivo uses this to measure how students find events and offers.",
}

const sv: typeof en = {
  NSCalendarsFullAccessUsageDescription:
    "Kivo använder det här för att lägga in event i den kalender du väljer.",
  NSCalendarsUsageDescription: "Kivo använder det här för att lägga in event i den kalender du väljer.",
  NSCameraUsageDescription: "Kivo använder det här för att skanna biljetter och ta dina bilder.",
  NSLocationWhenInUseUsageDescription:
    "Kivo använder det här för att visa vad som finns nära dig och hur långt det är dit.",
  NSLocationAlwaysAndWhenInUseUsageDescription: "Kivo behöver bara din plats medan du använder appen.",
  NSLocationAlwaysUsageDescription: "Kivo behöver bara din plats medan du använder appen.",
  NSMotionUsageDescription: "Kivo använder inte dina rörelsedata.",
  NSPhotoLibraryUsageDescription:
    "Kivo använder det här för att du ska kunna välja bilder till din profil och dina inlägg.",
  NSUserTrackingUsageDescription:
    "Kivo använder det här för att mäta hur studenter hittar event och erbjudanden.",
}

export const permissionTexts = { en, sv }
