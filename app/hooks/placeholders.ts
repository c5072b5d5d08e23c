import type { Cart } from "@/models/ModelsIndex"

// cart, checkout and payment cards
export const usePayment = (_cart: Cart) => ({
  choosePaymentOption: async () => {},
  confirmPayment: async () => {},
})
