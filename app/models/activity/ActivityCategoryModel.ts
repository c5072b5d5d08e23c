/*
 * Lists the categories an activity can have and builds from their values the enumeration that
 * checks snapshots.
 */
import { types } from "mobx-state-tree"

export const ActivityCategory = {
  Career: "CAREER",
  FoodAndDrink: "FOOD_AND_DRINK",
  Other: "OTHER",
  Party: "PARTY",
  SportAndGames: "SPORT_AND_GAMES",
  Study: "STUDY",
  Travel: "TRAVEL",
} as const

export const ActivityCategoryModel = types.enumeration("ActivityCategory", Object.values(ActivityCategory))
