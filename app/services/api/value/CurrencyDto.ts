export type CurrencyDto = "DKK" | "EUR" | "GBP" | "NOK" | "SEK" | "USD"
