/*
 * Fills the page header with the company's actions; it must be drawn beneath
 * CompanyDetailScreenProvider, which supplies the company.
 */
import { observer } from "mobx-react-lite"
import { CoverImageHeaderActions, useCompanyActions } from "@/components/ComponentsIndex"
import { useScreenCompany } from "@/modules/ModulesIndex"

export const CompanyDetailScreenActions = observer(() => (
  <CoverImageHeaderActions actions={{ items: useCompanyActions(useScreenCompany(), {}) }} />
))
