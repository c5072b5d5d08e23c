import { observer } from "mobx-react-lite"
import { ErrorToaster } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"

/** The filter's own screen has closed by the time the server answers. */
export const RefusedFilterToaster = observer(() => {
  const { careerFilter } = useStores()
  return (
    <ErrorToaster
      errorMessage={careerFilter.isRefused ? translate("career.filter.refused") : null}
      onDismiss={() => careerFilter.setRefused(false)}
    />
  )
})
