import { Box, NoDataView, Spinner } from "@/components/ComponentsIndex"

const HEIGHT = 200

/** Stands for the details of a page that are still to come. With `retry`, they have failed to. */
export const MissingDetails = ({ retry }: { retry?: () => void }) => (
  <Box height={HEIGHT} justifyContent="center">
    {retry ? <NoDataView status="error" refresher={retry} /> : <Spinner />}
  </Box>
)
