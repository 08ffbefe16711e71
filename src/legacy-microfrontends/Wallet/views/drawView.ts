import {createElement, type ComponentType, type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Logger} from '@/modules/core/reporting/Logger';
import {keepDrawable} from '../components/foundations/serverValues';
import {
  ACTIONS,
  DRAWABLES,
  type ActionName,
  type StyleRule,
  type ViewAction,
  type ViewChild,
  type ViewNode,
} from './viewLanguage';

type Values = Record<string, unknown>;

/** What the names in a description stand for. */
export interface Vocabulary<Shared> {
  components: Values;
  styleRules: Record<string, (values: StyleRuleValues) => object>;
  actions: Record<ActionName, (args: never, shared: Shared) => unknown>;
  /** What is left of them once the view is no longer in front. The others do nothing then. */
  lateActions: Partial<Record<ActionName, (args: never) => unknown>>;
}
export type StyleRuleValues = (string | number | undefined)[];

export interface Surroundings<Shared> extends Vocabulary<Shared> {
  /** What each action is handed beside its own arguments. */
  shared: Shared;
  /** What the screen hands to its view. */
  native: Values;
  isInFront: () => boolean;
  /** What the nearest function around was called with. */
  args?: unknown[];
}

/**
 * Draws a node as the component's own element, with nothing in between: tabs, selects and walkthrough steps look at
 * their direct children.
 */
export function drawNode<Shared>(node: ViewNode, surroundings: Surroundings<Shared>): ReactNode {
  const {type, props = {}, style = [], children = []} = node;
  const component = findComponent(type, surroundings.components);
  if (!component) return null;

  const ownProps = Object.fromEntries(
    Object.entries(resolveEach(props, surroundings)).filter(([name, value]) => isHarmless(name, value)),
  );
  if (style.length > 0) {
    const rules = style.map((rule) => applyRule(rule, surroundings.styleRules));
    ownProps.style = StyleSheet.flatten([...rules, ownProps.style]);
  }
  return createElement(component, ownProps, ...children.map((child) => drawChild(child, surroundings)));
}

function drawChild<Shared>(child: ViewChild, surroundings: Surroundings<Shared>) {
  if (typeof child === 'object' && 'type' in child) return drawNode(child, surroundings);
  return keepDrawable(resolve(child, surroundings) as ReactNode);
}

/** Only listed names are looked up, and only where they are the record's own: "constructor" is no component. */
function findComponent(name: unknown, components: Values) {
  const component = typeof name === 'string' && DRAWABLES.has(name) ? readPath(components, name) : undefined;
  if (!component) reportUnknown('component', name);
  return component as ComponentType<Values> | undefined;
}

function applyRule([name, ...values]: StyleRule, rules: Vocabulary<never>['styleRules']) {
  if (Object.hasOwn(rules, name)) return rules[name]?.(values);
  reportUnknown('style rule', name);
}

/** Properties that could carry markup or script into a browser's page are left out. */
function isHarmless(name: string, value: unknown) {
  if (/href$/i.test(name)) return /^(#|https:\/\/|data:image\/)/.test(String(value));
  return name !== 'dangerouslySetInnerHTML' && name !== 'ref';
}

const readMarker: {[Marker in string]?: (value: never, surroundings: Surroundings<never>) => unknown} = {
  $native: (name: string, {native}) => readPath(native, name),
  $component: (name: string, {components}) => findComponent(name, components),
  $node: drawNode,
  $render:
    (node: ViewNode, surroundings) =>
    (...args: unknown[]) =>
      drawNode(node, {...surroundings, args}),
  $do:
    (actions: ViewAction[], surroundings) =>
    (...args: unknown[]) =>
      startInOrder(actions, {...surroundings, args}),
  $arg: (path: string, {args}) => readPath(args, path),
};

function resolve<Shared>(value: unknown, surroundings: Surroundings<Shared>): unknown {
  if (Array.isArray(value)) return value.map((item) => resolve(item, surroundings));
  if (typeof value !== 'object' || value === null) return value;

  const [[name = '', content] = [], ...others] = Object.entries(value);
  const read = others.length === 0 && Object.hasOwn(readMarker, name) ? readMarker[name] : undefined;
  return read ? read(content as never, surroundings as never) : resolveEach(value as Values, surroundings);
}

const resolveEach = <Shared>(record: Values, surroundings: Surroundings<Shared>): Values =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, resolve(value, surroundings)]));

/** Gives false when one of the actions did, as a failed request does. */
async function startInOrder<Shared>(actions: ViewAction[], surroundings: Surroundings<Shared>) {
  const {shared, isInFront} = surroundings;
  const known: Partial<Vocabulary<Shared>['actions']> = isInFront() ? surroundings.actions : surroundings.lateActions;
  const results = await Promise.all(
    actions.map(async ({action, args}) => {
      if (!ACTIONS.includes(action)) return reportUnknown('action', action);
      return known[action]?.(resolve(args, surroundings) as never, shared);
    }),
  );
  return results.includes(false) ? false : undefined;
}

function readPath(from: unknown, path: string) {
  return path
    .split('.')
    .reduce<unknown>(
      (holder, name) =>
        (typeof holder === 'object' || typeof holder === 'function') && holder && Object.hasOwn(holder, name)
          ? (holder as Values)[name]
          : undefined,
      from,
    );
}

function reportUnknown(kind: string, name: unknown) {
  Logger.instance.error('WALLET_VIEW_ERROR', {error: new Error(`The view names an unknown ${kind}: ${String(name)}`)});
}
