import type { CompanyAd } from "@/models/ModelsIndex"
import { sampleImages } from "./images"

/** As much of an ad as its cards read. */
export const sampleCompanyAd = (title: string, companyKey: string, companyName: string, index: number) =>
  ({
    key: title,
    title,
    bannerImage: sampleImages[index],
    redirectUrl: null,
    company: { key: companyKey, name: companyName, logo: sampleImages[index + 1] },
    record: async () => {},
  }) as unknown as CompanyAd
