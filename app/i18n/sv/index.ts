/*
 * Gathers the Swedish texts of the separate feature modules into one object, so that a lookup
 * needs a key path and not the module that defines it.
 */
import { accessibility } from "./accessibility"
import { account } from "./account"
import { activity } from "./activity"
import { career } from "./career"
import { checkout } from "./checkout"
import { feed } from "./feed"
import { membership } from "./membership"
import { notification } from "./notification"
import { offer } from "./offer"
import { organisation } from "./organisation"
import { post } from "./post"
import { shared } from "./shared"
import { ticket } from "./ticket"

/**
 * Spreading drops the module name and lifts each module's own top-level keys into sv, so the
 * header text of the checkout module is found at sv.checkout[\"header-text\"] and its ticket texts
 * at sv[\"ticket-checkout\"]. The merge is shallow: if two modules export the same top-level key,
 * the one spread later replaces the whole earlier subtree, without an error and without combining
 * their children. Top-level keys therefore have to be unique across the modules, and a new module
 * is reachable only once it is both imported and spread here.
 */
export const sv = {
  ...accessibility,
  ...account,
  ...activity,
  ...career,
  ...checkout,
  ...feed,
  ...membership,
  ...notification,
  ...offer,
  ...organisation,
  ...post,
  ...shared,
  ...ticket,
}
