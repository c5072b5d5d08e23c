/*
 * Lists a company's fun facts and makes one of them the fact that can be lifted into a modal.
 * Without facts in the profile's details it draws nothing.
 */
import { observer } from "mobx-react-lite"
import { Box, DetailGroup } from "@/components/ComponentsIndex"
import type { FullCompany } from "@/models/company/CompanyModel"
import { EasterEggFunFact } from "./EasterEggFunFact"
import { FunFact } from "./FunFact"

const EASTER_EGG_INDEX = 2

export const FunFacts = observer(({ company }: { company: FullCompany }) => {
  const { funFacts } = company.profile.details
  if (!funFacts) return null

  // The third fact, or the last one when there are fewer: five facts give 2, two give 1. An empty
  // list gives -1, which matches no fact.
  const easterEggIndex = Math.min(funFacts.length - 1, EASTER_EGG_INDEX)
  return (
    <DetailGroup titleTx="career.company-profile.section-title.fun-facts" paddingTop="containerPaddingSm">
      <Box gap="relatedContentMargin">
        {funFacts.map((funFact, index) =>
          index === easterEggIndex ? (
            <EasterEggFunFact key={index} company={company} funFact={funFact} />
          ) : (
            <FunFact key={index} funFact={funFact} />
          ),
        )}
      </Box>
    </DetailGroup>
  )
})
