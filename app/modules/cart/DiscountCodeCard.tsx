/*
 * Lists the codes of a discount store, each with a button to remove it, and validates a new one in
 * a form of its own. A valid code goes to the caller's onSubmit, while the progress and the error
 * of the check are read from the store. When the screen loses focus the error is reset, and when
 * it is removed the codes are.
 */
import { yupResolver } from "@hookform/resolvers/yup"
import { FormProvider, useForm } from "react-hook-form"
import { observer } from "mobx-react-lite"
import { isAlive } from "mobx-state-tree"
import { object, string } from "yup"
import { AnimatedBox, FormField, Text } from "@/components/ComponentsIndex"
import type { AnimatedBoxProps } from "@/components/box/AnimatedBox"
import { translate } from "@/i18n/I18nIndex"
import type { DiscountCodeForm, DiscountCodeStore } from "@/models/cart/DiscountCodeStoreModel"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"
import { DiscountCodeItem } from "./DiscountCodeItem"

const MIN_LENGTH = 5
/**
 * Also caps what can be typed, where spaces around the code count too.
 */
const MAX_LENGTH = 20

/**
 * The trim is applied before the lengths are tested, so three letters with two spaces on either
 * side count as 3, not 7, and fail the minimum of 5. What reaches onSubmit is the trimmed code.
 */
const schema = object({ discountCode: string().trim().min(MIN_LENGTH).max(MAX_LENGTH).required() })

type DiscountCodeCardProps = Omit<AnimatedBoxProps, "children"> & {
  discountCodeStore: DiscountCodeStore
  onSubmit: (form: DiscountCodeForm) => unknown
}

/** The discount codes of a checkout, and a field for one more. */
export const DiscountCodeCard = observer(
  ({ discountCodeStore, onSubmit, ...rest }: DiscountCodeCardProps) => {
    const { checkDiscountCodeErrorTx, checkDiscountCodeStatus, discountCodeList } = discountCodeStore
    // Validating on each change keeps isValid up to date, and the apply button is disabled by it.
    const form = useForm({
      defaultValues: { discountCode: "" },
      mode: "onChange",
      resolver: yupResolver(schema),
    })
    // The button and the keyboard's submit key both end here. The key works even while the button
    // is disabled, but handleSubmit validates first and doesn't call onSubmit with a code that
    // fails.
    const submit = () => void form.handleSubmit(onSubmit)()

    // Whoever comes back to the screen finds the codes still there, but not the old error.
    useNavigationEvents("blur", () => discountCodeStore.resetCheckDiscountCodeError(), [discountCodeStore])
    // The codes live in the store and not in this component, so unmounting alone wouldn't clear
    // them.
    useNavigationEvents(
      "remove",
      () => {
        // A sign-out has taken the cart away already.
        if (isAlive(discountCodeStore)) discountCodeStore.resetDiscountCodes()
      },
      [discountCodeStore],
    )

    return (
      <AnimatedBox gap="relatedContentMargin" {...rest}>
        {discountCodeList.map((discountCode, index) => (
          <DiscountCodeItem
            // One that moves up counts as new: its button now stands where another one was pressed.
            key={`${discountCode.key} ${index}`}
            discountCode={discountCode}
            onRemove={discountCodeStore.removeDiscountCode}
          />
        ))}
        <FormProvider {...form}>
          <FormField
            name="discountCode"
            labelTx="ticket-cart.discount-code-form.section-title"
            helperTx="ticket-cart.discount-code-form.placeholder"
            error={checkDiscountCodeErrorTx && translate(checkDiscountCodeErrorTx)}
            autoCapitalize="none"
            maxLength={MAX_LENGTH}
            returnKeyType="go"
            returnKeyLabelTx="ticket-cart.discount-code-form.return-key-label"
            onSubmitEditing={submit}
            applyButton={{
              disabled: !form.formState.isValid,
              loading: checkDiscountCodeStatus === "pending",
              onPress: submit,
            }}
          />
        </FormProvider>
        <Text tx="ticket-cart.discount-code-form.information" variant="bodySmItalic" />
      </AnimatedBox>
    )
  },
)
