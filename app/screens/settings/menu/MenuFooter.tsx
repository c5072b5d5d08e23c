/*
 * Ends the settings menu with the terms and conditions, centred.
 */
import { TermsAndConditions } from "@/modules/ModulesIndex"

export const MenuFooter = () => <TermsAndConditions alignItems="center" marginVertical="contentMarginLg" />
