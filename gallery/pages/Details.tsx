/*
 * Draws the contact details section for three contacts that differ in their number of social
 * links, and once more with no props at all. The contacts are built as model instances when the
 * module loads.
 */
import { ContactDetailsModel } from "@/models/value/ContactDetailsModel"
import { socialTypes } from "@/models/value/socialType"
import { DetailsSection } from "@/modules/ModulesIndex"
import { Page } from "./Page"

/**
 * Takes the first socialCount types in their listed order; slice returns fewer if the list is
 * shorter. The addresses are derived from the type in lower case.
 */
const createContact = (socialCount: number) =>
  ContactDetailsModel.create({
    name: "Ada Lovelace",
    phone: { recordTargetId: "comp_phn", number: "+46 31 772 10 00" },
    email: { recordTargetId: "comp_eml", address: "ada@kivo.test" },
    website: { recordTargetId: "comp_web", url: "https://chalmers.test" },
    socials: socialTypes
      .slice(0, socialCount)
      .map((type) => ({ recordTargetId: "comp_web", type, url: `https://${type.toLowerCase()}.test` })),
  })

/**
 * map also passes the index and the array, but createContact takes only the count.
 */
const contacts = [3, 4, 6].map(createContact)

/**
 * The e-mail is hidden for all but the first contact, and the null shows that leadingItems accepts
 * gaps.
 */
export const Details = () => (
  <Page>
    {contacts.map((contact, index) => (
      <DetailsSection
        key={index}
        contactDetails={contact}
        hideEmail={index > 0}
        leadingItems={[{ icon: "building-office", title: "Chalmers" }, null]}
        marginBottom="contentMarginMd"
      />
    ))}
    <DetailsSection />
  </Page>
)
