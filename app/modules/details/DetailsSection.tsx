/*
 * Shows contact details and extra rows in a titled group, or a spinner as long as there is
 * neither. `DetailsSectionContent` draws the rows, while the record data travels past it through a
 * context to the recorders of the links.
 */
import { observer } from "mobx-react-lite"
import { DetailGroup, type DetailGroupProps } from "@/components/detail-group/DetailGroup"
import { Spinner } from "@/components/spinner/Spinner"
import { type DetailsRecordData, DetailSectionProvider } from "./DetailsSectionContext"
import { DetailsSectionContent, type DetailsSectionContentProps } from "./DetailsSectionContent"

export type DetailsSectionProps = Omit<DetailGroupProps, "children"> &
  DetailsSectionContentProps & { hideTitle?: boolean; recordData?: DetailsRecordData }

/**
 * One object for all renders: a literal as the default would be new each time and make the
 * context's readers render again.
 */
const noRecordData = {}

/** The contact details of a company, a department, a job or the like, with further rows around them. */
export const DetailsSection = observer(
  ({
    contactDetails,
    leadingItems,
    trailingItems,
    hideEmail,
    onMailtoRedirect,
    useLayoutTransition,
    hideTitle = false,
    recordData = noRecordData,
    ...rest
  }: DetailsSectionProps) => {
    const content = { contactDetails, leadingItems, trailingItems, hideEmail, onMailtoRedirect }
    // Empty lists count as nothing, but a contact object counts even when its fields are null.
    const hasContent = Boolean(contactDetails || leadingItems?.length || trailingItems?.length)

    // `rest` is spread last, so a caller's own title or record context replaces the one set here.
    return (
      <DetailGroup
        titleTx={hideTitle ? undefined : "section-title.details"}
        recordContext={["dtls", "sctn"]}
        {...rest}
      >
        {hasContent ? (
          <DetailSectionProvider value={recordData}>
            <DetailsSectionContent {...content} useLayoutTransition={useLayoutTransition} />
          </DetailSectionProvider>
        ) : (
          <Spinner />
        )}
      </DetailGroup>
    )
  },
)
