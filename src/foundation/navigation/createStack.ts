import type { ParamListBase, TypedNavigator } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackTypeBag,
} from '@react-navigation/native-stack';
import type { ScreenNavigation } from '@/foundation/navigation/types';

/** The kit would let a stack's headers lead to the screens of that stack only. */
type Types<Table extends ParamListBase> = Omit<NativeStackTypeBag<Table>, 'NavigationList'> & {
  NavigationList: Record<string, ScreenNavigation>;
};

/** A stack that takes the routes of one table of `routes.ts`, and screens that fit them. */
export const createStack = <Table extends ParamListBase>(): TypedNavigator<Types<Table>> =>
  createNativeStackNavigator<Table, undefined, Types<Table>>();
