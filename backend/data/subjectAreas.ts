/*
 * Keeps subject areas grouped by category and named in English and Swedish. One table feeds both
 * exports: a set of the area keys, which tells whether a key exists without naming its category,
 * and a function that returns the categories with their areas as lists in one language. Adding an
 * area to the table is enough to make it appear in both.
 */
import type { Language, Text } from "./Language"

/**
 * Each name is a pair with English first and Swedish second, and the function below picks by that
 * position. The area keys are the property names of subjectAreas.
 */
type SubjectAreaCategory = { key: string; name: Text; subjectAreas: Record<string, Text> }

const categories: SubjectAreaCategory[] = [
  {
    key: "technology",
    name: ["Technology", "Teknik"],
    subjectAreas: {
      "computer-science": ["Computer science", "Datavetenskap"],
      "electrical-engineering": ["Electrical engineering", "Elektroteknik"],
      "industrial-engineering": ["Industrial engineering", "Industriell ekonomi"],
      "mechanical-engineering": ["Mechanical engineering", "Maskinteknik"],
      "civil-engineering": ["Civil engineering", "Samhällsbyggnad"],
      "chemical-engineering": ["Chemical engineering", "Kemiteknik"],
    },
  },
  {
    key: "business",
    name: ["Business and law", "Ekonomi och juridik"],
    subjectAreas: {
      accounting: ["Accounting", "Redovisning"],
      economics: ["Economics", "Nationalekonomi"],
      law: ["Law", "Juridik"],
      marketing: ["Marketing", "Marknadsföring"],
      logistics: ["Logistics", "Logistik"],
    },
  },
  {
    key: "society",
    name: ["Society and education", "Samhälle och utbildning"],
    subjectAreas: {
      "political-science": ["Political science", "Statsvetenskap"],
      psychology: ["Psychology", "Psykologi"],
      sociology: ["Sociology", "Sociologi"],
      teaching: ["Teaching", "Lärarutbildning"],
      "human-resources": ["Human resources", "Personalvetenskap"],
    },
  },
  {
    key: "health",
    name: ["Health and care", "Hälsa och vård"],
    subjectAreas: {
      medicine: ["Medicine", "Medicin"],
      nursing: ["Nursing", "Omvårdnad"],
      pharmacy: ["Pharmacy", "Farmaci"],
      "sport-science": ["Sport science", "Idrottsvetenskap"],
    },
  },
  {
    key: "science",
    name: ["Natural sciences", "Naturvetenskap"],
    subjectAreas: {
      biology: ["Biology", "Biologi"],
      chemistry: ["Chemistry", "Kemi"],
      mathematics: ["Mathematics", "Matematik"],
      physics: ["Physics", "Fysik"],
      "environmental-science": ["Environmental science", "Miljövetenskap"],
    },
  },
  {
    key: "arts",
    name: ["Arts and humanities", "Konst och humaniora"],
    subjectAreas: {
      architecture: ["Architecture", "Arkitektur"],
      history: ["History", "Historia"],
      "interaction-design": ["Interaction design", "Interaktionsdesign"],
      languages: ["Languages", "Språk"],
      "media-communication": ["Media and communication", "Medie- och kommunikationsvetenskap"],
      music: ["Music", "Musik"],
    },
  },
  {
    key: "other",
    name: ["Other", "Övrigt"],
    // The app ticks this one for people who are not students.
    subjectAreas: { "05c7cc8d-7ace-5979-a4e8-8934d8ec6dbb": ["Not studying", "Studerar inte"] },
  },
]

/**
 * The categories are lost here, so an area key must be unique across all of them: used twice, it
 * would count once in the set and still appear twice in the lists.
 */
export const subjectAreaKeys = new Set(categories.flatMap(({ subjectAreas }) => Object.keys(subjectAreas)))

export const subjectAreaCategories = (language: Language) => {
  // Any language but sv falls back to English.
  const index = language === "sv" ? 1 : 0
  // Object.entries keeps the order in which the areas are written, as long as no key is a whole
  // number such as "12"; that would jump to the front. For sv, the area law comes out with the
  // name "Juridik".
  return categories.map(({ key, name, subjectAreas }) => ({
    subjectAreaCategoryKey: key,
    name: name[index],
    subjectAreas: Object.entries(subjectAreas).map(([subjectAreaKey, areaName]) => ({
      subjectAreaKey,
      name: areaName[index],
    })),
  }))
}
