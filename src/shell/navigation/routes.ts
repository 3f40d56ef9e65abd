import type { NavigationProp, NavigatorScreenParams, RouteProp } from "@react-navigation/native";
import type { ComponentType } from "react";

/**
 * Every route of the app and its params. Each folder declares its own in its `routes.ts`, which adds them to the
 * navigation library's list.
 */
export type Routes = { [Name in keyof ReactNavigation.RootParamList]: ReactNavigation.RootParamList[Name] };

export type RouteName = keyof Routes;

export type Navigation = NavigationProp<Routes>;

export type RouteOf<Name extends RouteName> = RouteProp<Routes, Name>;

/** Params of a route that holds a navigator: which of its screens to open. `Names` are those opened from outside. */
export type Within<Names extends RouteName> =
  NavigatorScreenParams<{ [Name in Names]: ReactNavigation.RootParamList[Name] }> | undefined;

/** The routes that can be opened with these params. */
export type RouteTaking<Handed> = {
  [Name in RouteName]: [Handed] extends [Routes[Name]] ? Name : never;
}[RouteName];

/** The screens that a navigator is handed, by route. */
export type RouteTable = Readonly<Partial<Record<RouteName, ComponentType>>>;

/** A table by route, as its entries. */
export const routeEntries = <Entry>(table: Readonly<Partial<Record<RouteName, Entry>>>) =>
  Object.entries(table) as [RouteName, Entry][];
