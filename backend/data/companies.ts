import { image } from "../pictures/image"

const names = {
  "nordljus-energi": "Nordljus Energi",
  "kvarnby-banken": "Kvarnby Banken",
  pixelverket: "Pixelverket",
  "havsro-medtech": "Havsro Medtech",
}

export const createCompanies = () =>
  Object.entries(names).map(([companyKey, name]) => ({ companyKey, name, logo: image("logo", name) }))

export type Company = ReturnType<typeof createCompanies>[number]
