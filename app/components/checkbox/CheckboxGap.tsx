import { Box } from "@/components/box/Box"
import { spacing } from "@/theme/ThemeIndex"

/** Keeps the rows of a list of checkboxes apart. */
export const CheckboxGap = () => <Box height={spacing.relatedContentMargin} />
