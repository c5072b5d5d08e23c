import { imageDto } from "../value/imageDto.fixture"
import type { CompanyAdDto } from "./companyAdMapper"

/** For tests: an ad that leads to its company. */
export const companyAdDto = (companyAdKey: string, fields: Partial<CompanyAdDto> = {}): CompanyAdDto => ({
  companyAdKey,
  bannerImage: imageDto,
  title: "Come to us",
  url: null,
  company: { companyKey: "bank", name: "The bank", logo: imageDto },
  ...fields,
})
