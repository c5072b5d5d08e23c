import { useNavigation } from "@react-navigation/native"

/** Leaves all screens of the checkout at once, for the one that opened it. */
export const useCloseCheckout = () => {
  const navigation = useNavigation()
  return () => {
    if (navigation.isFocused()) navigation.getParent()?.goBack()
  }
}
